/**
 * Types an imported .otf file as a number, Metro's asset id.
 */
declare module '*.otf' {
  const asset: number;
  export default asset;
}
