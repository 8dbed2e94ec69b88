declare module '*.png' {
  /** So on phones; in the browser it is a record, which the kit's pictures take just as well. */
  const picture: number;
  export default picture;
}
