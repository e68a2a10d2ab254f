export type HtmlFrameProps = {
  /** A whole page. */
  html: string;
  /** The page may send single values; they are as trustworthy as the page. */
  onMessage: (message: unknown) => void;
};
