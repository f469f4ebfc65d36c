import { AssistanceSectionDataType } from '../enums';
import type { AssistanceItem, FeatureSections } from '../featureSections';
import type { UriKey } from './uri';

const card = (name: string, link: UriKey, icon: string, target?: string): AssistanceItem => ({
  title: `${name}.title`,
  description: `${name}.description`,
  link,
  iconLeft: `tsr-${icon}`,
  icon: 'tsr-arrow-right',
  ...(target && { target }),
});

const textLink = (description: string, link: UriKey): AssistanceItem => ({
  description,
  link,
  cardType: AssistanceSectionDataType.LINK,
});

const outages = card('outages', 'panneReseau', 'network');
const allHelp = textLink('allHelp', 'unconnectedAssistance');

/** The help pages of each kind of line. Texts are the ends of keys under "modules.assistance.<kind>". */
export const assistance: FeatureSections['assistance'] = {
  Kubo: [
    {
      title: 'tools',
      data: [
        card('repair', 'kuboAssistance', 'tools'),
        card('manage', 'optimizeWifi', 'wifi-cogs', 'gestion-kubo'),
      ],
    },
    { title: 'emergencySection.title', data: [outages, card('noWifi', 'troubleShootingWifi', 'wifi')] },
    {
      title: 'guides',
      data: [
        textLink('install', 'depanningInstallation'),
        textLink('wifi', 'optimizeWifi'),
        textLink('television', 'tvFeatures'),
        allHelp,
      ],
    },
  ],
  Mobile: [
    {
      title: 'tools',
      data: [
        card('repair', 'emergencyAndAssistance', 'tools'),
        card('speed', 'panneReseau', 'mobile', 'test-debit-mobile'),
      ],
    },
    { title: 'emergencySection.title', data: [outages] },
    {
      title: 'guides',
      data: [textLink('settings', 'phoneSettings'), textLink('manuals', 'notice'), allHelp],
    },
  ],
  Kubo4G: [
    { title: 'tools', data: [card('contact', 'contact4gBox', 'user-headset')] },
    { title: 'emergencySection.title', data: [outages] },
    { title: 'guides', data: [textLink('wifi', 'optimizeWifi'), allHelp] },
  ],
  Cle4G: [
    { title: 'tools', data: [card('manuals', 'notice', 'file-list')] },
    { title: 'emergencySection.title', data: [outages] },
    { title: 'guides', data: [allHelp] },
  ],
};
