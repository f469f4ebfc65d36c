import { getConfigParameter } from '@/core/config/appConfig';
import { ENVIRONMENT, KALEON_ENDPOINT, ST } from '@/core/config/constants';
import { device } from '@/platform/device';

import { GraphLogger } from './kaleon/GraphLogger';
import { defaultBatchSize, defaultTimeout } from './kaleon/KaleonConfig';
import type { KaleonConfig } from './kaleon/KaleonConfig';
import { KaleonLogger } from './kaleon/KaleonLogger';
import { openQueue } from './kaleon/RecordQueue';
import { Storage } from './Storage';
import { contextName, errorText } from './traceTexts';
import type { TraceContext } from './traceTexts';
import { trackerIdHandler } from './trackerId';

export type TraceDetails = Record<string, unknown>;

const namesPerson = (record: string): boolean => /"idPersonne":"[^"]/.test(record);

/** The application's way to the operator's event log. One per process, shared through the app context. */
export class KaleonHandler {
  /** The signed-in person, attached to each record. */
  idPerson = '';
  device = '';
  readonly defaultTraceOptions = { os: device.os(), os_version: device.osVersion() };
  readonly kaleonConfig: KaleonConfig = {
    composant: ST,
    environnement: ENVIRONMENT,
    st: ST,
    storageMethod: new Storage('kaleonLogger'),
    tailleMaxEnvoiQueueMessages: getConfigParameter('kaleon_max_events_sent') || defaultBatchSize,
    timeoutEnvoiQueueMessagesMs: getConfigParameter('kaleon_default_send_queue') || defaultTimeout,
    trackerIdProvider: () => trackerIdHandler.getTrackerID(),
    urlEndpoint: KALEON_ENDPOINT(),
    userInfoProvider: () => ({ idPersonne: this.idPerson }),
    version: device.appVersion(),
  };
  private graphLogger?: GraphLogger;
  private httpLogger?: KaleonLogger;

  constructor() {
    // What an earlier run left behind is sent even if this one traces nothing.
    openQueue(this.kaleonConfig);
  }

  get graphInstanceLogger(): GraphLogger {
    return (this.graphLogger ??= new GraphLogger(this.kaleonConfig));
  }

  get httpInstanceLogger(): KaleonLogger {
    return (this.httpLogger ??= new KaleonLogger(this.kaleonConfig));
  }

  // Bound, since stores and loaders are handed single operations of the logger.
  trace = (message: unknown, details?: TraceDetails): void => {
    this.device ||= device.model();
    this.graphInstanceLogger.logToKaleon(message, { deviceId: this.device, ...details });
  };

  traceScreen = (screen?: TraceContext, details?: TraceDetails): void => {
    this.traceLevel('SCREEN', contextName(screen), screen, details);
  };

  /** Records what an error says; anything but an error or a record of one is ignored. */
  traceError = (error: unknown, context?: TraceContext, details?: TraceDetails): void => {
    if (typeof error !== 'object' || error === null) return;
    this.traceLevel('ERROR', errorText(error) || 'empty Message', context, details);
  };

  traceInfo = (message: unknown, context?: TraceContext, details?: TraceDetails): void => {
    this.traceLevel('INFO', message, context, details);
  };

  /** Forgets the person. Records that name them leave now: none waits on the phone for the next one's time. */
  reset(): void {
    this.idPerson = '';
    void openQueue(this.kaleonConfig).release(namesPerson);
  }

  private traceLevel(type: string, message: unknown, context?: TraceContext, details?: TraceDetails): void {
    this.trace(message, { screen: contextName(context), type, ...this.defaultTraceOptions, ...details });
  }
}
