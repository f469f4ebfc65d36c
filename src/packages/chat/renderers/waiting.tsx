import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader as Animation, Countdown, CountdownFormat } from '@/design/editions/chat';

import { addDurationFromNow, secondsSince } from '../model';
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

/** Its content counts seconds from when it was sent. */
export function Timer({ attachment, sentAt }: RendererProps<string> & { sentAt?: string }) {
  const [deadline] = useState(() =>
    addDurationFromNow((Number(attachment.content) || 0) - secondsSince(sentAt)),
  );
  if (!useIsLastMessage()) return null;
  return (
    <View style={styles.indented}>
      <Countdown small startsEmpty={false} format={CountdownFormat.MIN_SEC} deadline={deadline} />
    </View>
  );
}

const styles = StyleSheet.create({ indented: { alignSelf: 'flex-start', marginLeft: 32 } });
