import xorBy from 'lodash/xorBy';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import type { ScrollView } from 'react-native';

import { getMeiliSearchConfig } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import {
  Button,
  Checkbox,
  Divider,
  Link,
  Modal,
  ModalBody,
  ModalFooter,
  SpacerSize,
  Title,
  TitleLevels,
} from '@/design/app';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { useMeiliContext } from '../MeiliSearchProvider';
import {
  filterClick,
  filterOf,
  MEILISEARCH_ATTRIBUTE,
  MEILISEARCH_CATEGORIES,
  MEILISEARCH_UNIVERSE,
} from '../rules';
import type { FilterItem } from '../rules';
import { t } from '../wording.fr';

interface Option extends FilterItem {
  text: string;
  /** The index whose hits a kind of page stands for. */
  index?: 'assistanceLinks' | 'assistanceArticle';
}

const { UNIVERSE, CATEGORY } = MEILISEARCH_ATTRIBUTE;

const checkBoxFilterType: Option[] = [
  { attribute: UNIVERSE, value: MEILISEARCH_UNIVERSE.LINKS, text: 'links', index: 'assistanceLinks' },
  { attribute: UNIVERSE, value: MEILISEARCH_UNIVERSE.FAQ, text: 'faq', index: 'assistanceArticle' },
];

const checkBoxFilterCategories: Option[] = [
  { attribute: CATEGORY, value: MEILISEARCH_CATEGORIES.MOBILE, text: 'myMobile' },
  { attribute: CATEGORY, value: MEILISEARCH_CATEGORIES.BOX_AND_TV, text: 'myBox' },
  { attribute: CATEGORY, value: MEILISEARCH_CATEGORIES.OFFERS_AND_INVOICES, text: 'myInvoices' },
  { attribute: CATEGORY, value: MEILISEARCH_CATEGORIES.KEY4G, text: '4G' },
];

const say = (name: string) => t(`modules.meiliSearch.filter.${name}`);

interface CheckBoxFilterProps {
  option: Option;
  selection: Option[];
  onChange: (option: Option) => void;
}

/** A kind of page in which the text found nothing is not offered. */
const CheckBoxFilter = observer(function CheckBoxFilter({
  option,
  selection,
  onChange,
}: CheckBoxFilterProps) {
  const { meiliSearchPrevNbOfResultFoundByIndice: counts } = useMeiliContext();
  const checked = selection.includes(option);
  const uid = option.index && getMeiliSearchConfig().indices[option.index];
  if (!checked && uid && counts.get(uid) === 0) return null;
  return <Checkbox label={say(option.text)} checked={checked} onChange={() => onChange(option)} />;
});

/** Opens the filters. It stays when they leave no result, or they could never be taken back. */
export const HeaderRight = observer(function HeaderRight() {
  const { meiliSearchStore } = useStores();
  const { getMeiliSearchNbOfResultFound, filterQuery } = useMeiliContext();
  if (getMeiliSearchNbOfResultFound() === 0 && filterQuery.length === 0) return null;
  return (
    <Link testId="meiliSearchFilter" onClick={() => meiliSearchStore.setMeiliSearchFiltreOpenModal(true)}>
      {say('filter')}
    </Link>
  );
});

/** Narrows the results by kind of page and by category. */
export const MeiliSearchFilter = observer(function MeiliSearchFilter({
  scrollViewRef,
}: {
  scrollViewRef: RefObject<ScrollView | null>;
}) {
  const { meiliSearchFiltreOpenModal, setMeiliSearchFiltreOpenModal } = useStores().meiliSearchStore;
  const { setFilterQuery } = useMeiliContext();
  const [selection, setSelection] = useState<Option[]>([]);
  const [selectedFilters, setSelectedFilters] = useState<Option[]>([]);
  const tagClick = useClickTag();

  useEffect(() => () => setMeiliSearchFiltreOpenModal(false), [setMeiliSearchFiltreOpenModal]);

  function filterBy(options: Option[]) {
    setSelection(options);
    setSelectedFilters(options);
    setFilterQuery(filterOf(options));
    scrollViewRef.current?.scrollTo({ y: 0, animated: false });
  }

  function apply() {
    filterBy(selection);
    if (selection.length > 0) tagClick(filterClick(selection));
    setMeiliSearchFiltreOpenModal(false);
  }

  function dismiss() {
    setSelection(selectedFilters);
    setMeiliSearchFiltreOpenModal(false);
  }

  const toggle = (option: Option) => setSelection(xorBy(selection, [option], 'value'));
  const checkBox = (option: Option) => (
    <CheckBoxFilter key={option.value} option={option} selection={selection} onChange={toggle} />
  );

  return (
    <Modal panel active={meiliSearchFiltreOpenModal} title={say('FilterAssistance')} onClose={dismiss}>
      <ModalBody style={styles.body}>
        <Title level={TitleLevels.FIVE}>{say('pageType')}</Title>
        {checkBoxFilterType.map(checkBox)}
        <Divider />
        <Title level={TitleLevels.FIVE}>{say('categories')}</Title>
        {checkBoxFilterCategories.map(checkBox)}
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={apply}>
          {say('filter')}
        </Button>
        <Button variant="SECONDARY" onClick={() => filterBy([])}>
          {say('reset')}
        </Button>
      </ModalFooter>
    </Modal>
  );
});

const styles = StyleSheet.create({ body: { gap: SpacerSize.FOUR } });
