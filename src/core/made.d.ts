/**
 * Lets imports ending in `?made` compile, their default export unchecked.
 */
declare module '*?made' {
  const value: any;
  export default value;
}
