/*
 * Shows that something is awaited, by an animation or a countdown. Both vanish as soon as theirs
 * is no longer the last message.
 */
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

interface TimerProps extends RendererProps<string> {
  receivedAt?: number;
}

/** Its content counts seconds from when it arrived. */
export function Timer({ attachment, receivedAt = Date.now() }: TimerProps) {
  // Computed once, so that later renders don't push the deadline back. A content of "60" that
  // arrived 20 seconds ago leaves 60 - 20 = 40 seconds; one that is no number counts as 0.
  const [deadline] = useState(() =>
    addDurationFromNow((Number(attachment.content) || 0) - (Date.now() - receivedAt) / 1000),
  );
  if (!useIsLastMessage()) return null;
  return (
    <View style={styles.indented}>
      <Countdown small startsEmpty={false} format={CountdownFormat.MIN_SEC} deadline={deadline} />
    </View>
  );
}

const styles = StyleSheet.create({ indented: { alignSelf: 'flex-start', marginLeft: 32 } });
