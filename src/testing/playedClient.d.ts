declare module 'virtual:played-client' {
  /** The folder of the built client. */
  const folder: string;
  export default folder;
}
