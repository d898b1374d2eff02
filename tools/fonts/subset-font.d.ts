declare module 'subset-font' {
  /** Keeps of a font only what the text needs. */
  export default function subsetFont(
    font: Buffer,
    text: string,
    options: {
      targetFormat: 'woff2' | 'truetype';
      noHinting: boolean;
      dropTables: string[];
      preserveNameIds: number[];
    },
  ): Promise<Buffer>;
}
