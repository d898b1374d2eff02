import {
  type BatcherPipe,
  colorBitGl,
  compileHighShaderGlProgram,
  extensions,
  type Geometry,
  GlBatchAdaptor,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  Rectangle,
  roundPixelsBitGl,
  Shader,
  Texture,
} from 'pixi.js';

/**
 * A greyed picture uses the same image as the coloured one, so both are drawn in one batch: its texture
 * coordinates lie this many widths further right, by which the shader knows it.
 */
const SHIFT = 2;

export function greyedTexture({ source, frame, orig, trim }: Texture): Texture {
  const { x, y, width, height } = frame;
  return new Texture({
    source,
    orig,
    trim,
    frame: new Rectangle(x + SHIFT * source.width, y, width, height),
  });
}

const greyBitGl = {
  name: 'grey-bit',
  vertex: {
    header: 'out float vGrey;',
    main: `
      vGrey = step(${SHIFT}.0 - 0.5, uv.x);
      uv.x -= vGrey * ${SHIFT}.0;`,
  },
  fragment: {
    header: 'in float vGrey;',
    end: `
      float light = dot(finalColor.rgb, vec3(0.299, 0.587, 0.114));
      finalColor.rgb = mix(finalColor.rgb, vec3(light), vGrey);`,
  },
};

function makeShader(maxTextures: number): Shader {
  return new Shader({
    glProgram: compileHighShaderGlProgram({
      name: 'greying-batch',
      bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, greyBitGl],
    }),
    resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
  });
}

/** Draws all batches with the shader that can grey. */
class GreyingBatchAdaptor extends GlBatchAdaptor {
  #shader: Shader | null = null;

  override start(pipe: BatcherPipe, geometry: Geometry): void {
    this.#shader ??= makeShader(pipe.renderer.limits.maxBatchableTextures);
    super.start(pipe, geometry, this.#shader);
  }
}

extensions.remove(GlBatchAdaptor);
extensions.add(GreyingBatchAdaptor);
