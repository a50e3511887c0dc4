// What the bundler makes of a file of assets/.
declare module '*.png' {
  const picture: number;
  export default picture;
}

declare module '*.ttf' {
  const font: number;
  export default font;
}

declare module '*.wasm' {
  const address: string;
  export default address;
}
