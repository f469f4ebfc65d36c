import { useWindowDimensions as useWindow } from 'react-native';

const tabletWidth = 768;
const desktopWidth = 1024;

/** The window's class of width, which says nothing of whether this is the application or the web customer area. */
export function useWindowDimensions() {
  const { width, height } = useWindow();
  const mobile = width < tabletWidth;
  const desktop = width >= desktopWidth;
  return { width, height, is: { mobile, tablet: !mobile && !desktop, desktop } };
}
