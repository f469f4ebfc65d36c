import { GraphLogger } from '@/core/logger/kaleon/GraphLogger';
import { KaleonLogger } from '@/core/logger/kaleon/KaleonLogger';
import { contextName, errorText } from '@/core/logger/traceTexts';
import type { TraceContext } from '@/core/logger/traceTexts';
import { device } from '@/platform/device';

import type { LoggerConfig } from './types';

type Fields = Record<string, unknown>;

/** A package's way to the event log. Its records join the one queue of their storage. */
export class LoggerHandler {
  /** These three are for the handle's readers: no record carries them. */
  readonly personId?: string;
  readonly role?: string;
  readonly login?: string;
  readonly device = '';
  readonly traceOptions = { os: device.os(), os_version: device.osVersion() };
  readonly kaleonConfig: LoggerConfig;
  private graphLogger?: GraphLogger;
  private restLogger?: KaleonLogger;

  constructor(given: LoggerConfig & { personId?: string; role?: string; login?: string }) {
    const { personId, role, login, ...kaleonConfig } = given;
    this.personId = personId;
    this.role = role;
    this.login = login;
    this.kaleonConfig = kaleonConfig;
  }

  get graphqlInstanceLogger(): GraphLogger {
    return (this.graphLogger ??= new GraphLogger(this.kaleonConfig));
  }

  get restInstanceLogger(): KaleonLogger {
    return (this.restLogger ??= new KaleonLogger(this.kaleonConfig));
  }

  trace(message: string, fields?: Fields): void {
    this.graphqlInstanceLogger.logToKaleon(message, { deviceId: this.device, ...fields });
  }

  traceScreen(screen: TraceContext, fields?: Fields): void {
    this.traceAs('SCREEN', contextName(screen), screen, fields);
  }

  /** Anything but an error or a record of one is ignored. */
  traceError(error: unknown, context?: TraceContext, fields?: Fields): void {
    if (typeof error !== 'object' || error === null) return;
    this.traceAs('ERROR', errorText(error) || 'empty Message', context, fields);
  }

  traceInfo(message: string, context?: TraceContext, fields?: Fields): void {
    this.traceAs('INFO', message, context, fields);
  }

  private traceAs(type: string, message: string, context?: TraceContext, fields?: Fields): void {
    this.trace(message, { type, screen: contextName(context), ...this.traceOptions, ...fields });
  }
}

/** What a `Fetched` or a `Sending` takes. A package whose host gives no logger traces nothing. */
export const tracerOf = (logger?: LoggerHandler) => ({
  traceError: (error: unknown, name: string): void => logger?.traceError(error, name),
});
