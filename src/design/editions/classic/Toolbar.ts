import { View } from '../../components/View';
import { renamed } from '../../renamed';
import { Accordion } from './Accordion';

/** These have a look of their own on the design system's web pages only. */
export const Toolbar = renamed(View, { background: 'backgroundColor' }, 'Toolbar');
export const ToolbarGroup = renamed(View, {}, 'ToolbarGroup');
export const ToolbarItem = renamed(View, {}, 'ToolbarItem');
export const ToolbarSpace = renamed(View, {}, 'ToolbarSpace');
export const FooterDesktop = renamed(Accordion, {}, 'FooterDesktop');
