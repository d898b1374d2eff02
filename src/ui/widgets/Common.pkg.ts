export * from './buttons/buttons.layout';
export * from './frames/frames.layout';
