import { StyleSheet, View } from 'react-native';

import { Chips, IconName, Select, SelectOption, SpacerSize, Text } from '@/design/app';

import { IconRow, Panel } from '../components/pieces';
import { Strong } from '../components/rows';
import { hours, listDays, texts, toggleDay, weekDays } from './rules';
import type { Pause } from './rules';
import { t } from './wording.fr';

const fields = `${texts}.createRules`;

interface TimerOptionProps {
  caption: string;
  label: string;
  selected: string;
  disabled: boolean;
  onChange: (hour: string) => void;
}

const TimerOption = ({ caption, onChange, ...select }: TimerOptionProps) => (
  <View style={styles.chooser}>
    <Text>{caption}</Text>
    <Select {...select} onChange={(hour) => onChange(String(hour))}>
      {hours.map((hour) => (
        <SelectOption key={hour} value={hour} label={`${hour}h`} />
      ))}
    </Select>
  </View>
);

interface PauseFieldsProps {
  pause: Pause;
  /** While it is being sent: the confirmation must name what the box received. */
  disabled: boolean;
  onChange: (pause: Pause) => void;
}

export const PauseFields = ({ pause, disabled, onChange }: PauseFieldsProps) => (
  <>
    <Panel>
      <IconRow icon={IconName.CALENDAR}>
        <Strong>{t(`${fields}.days`)}</Strong>
      </IconRow>
      <View style={styles.week}>
        {[weekDays.slice(0, 4), weekDays.slice(4)].map((days) => (
          <View key={days[0]} style={styles.days}>
            {days.map((day) => (
              <Chips
                key={day}
                role="checkbox"
                aria-label={listDays([day])}
                active={pause.days.includes(day)}
                disabled={disabled}
                slop={0}
                style={styles.day}
                onClick={() => onChange(toggleDay(pause, day))}
              >
                {listDays([day]).charAt(0).toUpperCase()}
              </Chips>
            ))}
          </View>
        ))}
      </View>
    </Panel>
    <Panel>
      <IconRow icon={IconName.CALENDAR_CLOCK_CIRCLE}>
        <Strong>{t(`${fields}.times`)}</Strong>
      </IconRow>
      <View style={styles.choosers}>
        <TimerOption
          disabled={disabled}
          caption={t(`${fields}.from`)}
          label={t(`${fields}.startHour`)}
          selected={pause.start}
          onChange={(start) => onChange({ ...pause, start })}
        />
        <TimerOption
          disabled={disabled}
          caption={t(`${fields}.to`)}
          label={t(`${fields}.endHour`)}
          selected={pause.end}
          onChange={(end) => onChange({ ...pause, end })}
        />
      </View>
    </Panel>
  </>
);

const styles = StyleSheet.create({
  // Seven chips of a finger's width don't fit in one row of a narrow phone: there the week breaks after its fourth day.
  week: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: SpacerSize.TWO,
    columnGap: 2,
    marginHorizontal: -SpacerSize.TWO,
  },
  days: { flexDirection: 'row', gap: 2 },
  day: {
    width: 44,
    minHeight: 44,
    margin: 0,
    // Larger text must not make an oval of it.
    paddingVertical: 0,
    paddingHorizontal: 0,
    justifyContent: 'center',
  },
  choosers: { flexDirection: 'row', gap: SpacerSize.FOUR },
  chooser: { flex: 1, gap: SpacerSize.ONE },
});
