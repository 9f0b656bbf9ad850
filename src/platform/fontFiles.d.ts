declare module '*.woff2' {
  /** In the browser the bundler gives an asset as its address. */
  const address: string;
  export default address;
}
