import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader as Animation, Countdown, CountdownFormat } from '@/design/editions/chat';

import { addDurationFromNow } from '../model';
import { useIsLastMessage } from '../providers';
import type { RendererProps } from './types';

export function Loader() {
  if (!useIsLastMessage()) return null;
  return (
    <View style={styles.indented}>
      <Animation />
    </View>
  );
}

/** Its content counts seconds, from the first render. */
export function Timer({ attachment }: RendererProps<string>) {
  const [deadline] = useState(() => addDurationFromNow(Number(attachment.content) || 0));
  if (!useIsLastMessage()) return null;
  return (
    <View style={styles.indented}>
      <Countdown small startsEmpty={false} format={CountdownFormat.MIN_SEC} deadline={deadline} />
    </View>
  );
}

const styles = StyleSheet.create({ indented: { alignSelf: 'flex-start', marginLeft: 32 } });
