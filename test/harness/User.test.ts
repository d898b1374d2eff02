import { beforeEach, expect, test } from 'vitest';
import { UIEvent } from '@/layer/events/UIEvent';
import { component, layout, list, text, use, input, UIButton } from '@/layer/layout';
