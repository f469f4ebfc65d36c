/** How dates are written. Letters are date fields; what stands between quotes is text. */
export const DATE_AND_TIME = 'dd/MM/yyyy HH:mm';
export const DATE_MONTH_TIME_WORDER = "'le' dd MMMM 'à' HH:mm";
export const DATE_AND_TIME_WORDED = "'le' dd/MM/yyyy 'à' HH'h'mm";
export const DATE = 'dd/MM/yyyy';
export const DATE_WORDED = "'le' dd/MM/yyyy";
export const DATE_FULL_WORDER = 'dd MMMM yyyy';
export const DATE_MONTH_WORDED = "'le' dd MMMM";
export const DATE_MONTH_YEAR_FULL = 'MMMM yyyy';
export const TIME = 'HH:mm';
export const SIMPLE_TIME_WORDED = "HH'h'mm";
export const TIME_SECOND = 'HH:mm:ss';
export const TIME_WORDED = "'à' HH'h'mm";
/** When a cookie of the web view ends. */
export const COOKIE_DATE_FORMAT = "yyyy-MM-dd'T'HH:mm:ss.SSSzzzz";
/** What is left of a countdown. */
export const TIMER = "mm 'min' ss 'sec'";
export const DAY_MONTH_YEAR = 'dd-MM-yyyy';
/** In the names of downloaded files. */
export const YEAR_MONTH_DAY_ATTACHED = 'yyyyMMdd';
