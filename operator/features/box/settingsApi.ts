/*
 * Defines the box's API: a few open reads, and the settings that the mounting app has to protect.
 * Reads go through report, which wraps the current state of the box; writes go through write,
 * which checks the form and then changes the box in place, so the next read shows the change.
 * Before the settings routes, two steps can refuse a request: one for a path the box keeps closed,
 * one for a write that is meant to fail.
 */
import { Hono } from 'hono';
import type { Context } from 'hono';
import { z } from 'zod';

import { models } from './Box';
import type { Box, Scheduler } from './Box';
import { readForm, refuse } from './http';

/**
 * The mounting app has to set box in the context before these routes run, as they read it without
 * a check.
 */
export interface WithBox {
  Variables: { box: Box };
}

/**
 * Forms carry text, while the box keeps numbers: '1' becomes 1, and anything but '0' or '1' is
 * refused.
 */
const enable = z.enum(['0', '1']).transform(Number);
const switchForm = z.strictObject({ enable });
/**
 * Strict, so an unknown field fails the whole form. The passphrase takes 8 to 63 printable ASCII
 * characters, spaces included.
 */
export const networkForm = z.strictObject({
  ssid: z.string().min(1).max(32),
  passphrase: z.string().regex(/^[ -~]{8,63}$/),
});
/**
 * The protocol is required here, whereas the form of the main networks would refuse it as an
 * unknown field.
 */
const guestForm = networkForm.extend({ security: z.enum(['WPA2', 'WPA3']) });

/**
 * Turns 'Monday 21:00' into day 'Monday' and hour 21; parseInt stops at the colon. Only full hours
 * without a leading zero pass, so '09:00' and '21:30' are refused.
 */
const moment = z
  .string()
  .regex(/^(Mon|Tues|Wednes|Thurs|Fri|Satur|Sun)day (1?\d|2[0-3]):00$/)
  .transform((text) => ({ day: text.split(' ')[0]!, hour: Number.parseInt(text.split(' ')[1]!, 10) }));
/**
 * A rule lies within one day and lasts at least an hour. Monday 22:00 to Tuesday 6:00 is refused,
 * and so is an end at 24:00, which the pattern above doesn't know.
 */
const ruleForm = z
  .strictObject({ enable, start: moment, end: moment })
  .refine(({ start, end }) => start.day === end.day && start.hour < end.hour);

const done = (context: Context) => context.body(null, 200);

/** The box wraps what it reports in a list of one. */
const report = (read: (box: Box) => object) => (context: Context<WithBox>) =>
  context.json([read(context.var.box)]);

const write =
  <Form>(schema: z.ZodType<Form>, change: (box: Box, form: Form, context: Context) => unknown) =>
  async (context: Context<WithBox>) => {
    // The form is read and checked before change runs, so an invalid one leaves the box as it was.
    // A change may still refuse by throwing, as restrict does, and then done isn't reached.
    change(context.var.box, await readForm(context, schema), context);
    return done(context);
  };

function changeRule(scheduler: Scheduler, { enable: isWanted, start, end }: z.infer<typeof ruleForm>) {
  // Rules have no id, so day, start and end together identify one. Taking out the equal rule first
  // means that adding it twice doesn't double it, and that removing an unknown one does nothing.
  const others = scheduler.rules.filter(
    (rule) => rule.start.day !== start.day || rule.start.hour !== start.hour || rule.end.hour !== end.hour,
  );
  // The end keeps only its hour, in the same shape as the box's first rules. With Monday 21 to 23
  // stored, adding Monday 20 to 22 keeps both; overlapping rules aren't merged.
  scheduler.rules = isWanted ? [...others, { start, end: { hour: end.hour } }] : others;
}

function changeNetwork(box: Box, { ssid, passphrase }: z.infer<typeof networkForm>, { req }: Context) {
  // The route's pattern lets only 24, 5 and 6 through, which is what makes the cast hold.
  const network = box.networks[Number(req.param('band')) as 24 | 5 | 6];
  network.id = ssid;
  network.security.passphrase = passphrase;
}

function restrict(box: Box, form: { macaddress: string; enable: number }) {
  // The address is compared as plain text, so its case has to match the one in the host list.
  const host =
    box.hosts.find(({ macaddress }) => macaddress === form.macaddress) ?? refuse(404, 'Unknown host');
  // Replaces the whole entry, so a host that was 'Forbidden' reads 'Allowed' after either switch.
  host.parentalcontrol = { enable: form.enable, status: 'Allowed' };
}

/** A Zolv box names the devices behind its extenders in a list of their own. */
const hostsOf = ({ hosts, model }: Box) =>
  model === 'zolv'
    ? hosts.map((host) => ({ ...host, wireless: host.wireless && { ...host.wireless, wexindex: undefined } }))
    : hosts;

/**
 * One entry per device behind an extender: the id is the extender's, the mac the device's. Devices
 * 6 and 7 give two entries with Extender.5. A wexindex of 0 is dropped, and other models get an
 * empty list.
 */
const extendersOf = ({ hosts, model }: Box) =>
  hosts
    .filter(({ wireless }) => model === 'zolv' && wireless?.wexindex)
    .map(({ wireless, macaddress }) => ({
      id: wireless?.wexindex,
      extender_path: `Extender.${wireless?.wexindex}`,
      mac: macaddress,
    }));

/**
 * Here the repeater itself is listed, and its index is what the wexindex of the devices behind it
 * refers to. A Zolv box gets an empty list.
 */
const repeatersOf = ({ hosts, model }: Box) =>
  hosts
    .filter(({ devicetype }) => model !== 'zolv' && devicetype === 'Repeater')
    .map(({ id, macaddress }) => ({ index: id, macaddress }));

/**
 * The networks keep their band as key, 24, 5 and 6, with guest beside them.
 */
const wirelessOf = ({ networks, guest, isUnified }: Box) => ({
  wireless: { ssid: { ...networks, guest }, unified_available: isUnified, new_config_unified: isUnified },
});

/**
 * Shared by two paths, /parent_control and its scheduler, which therefore report the same object.
 */
const boxPauses = report((box) => ({ parentalcontrol: { scheduler: box.boxPauses } }));

/** What anybody on the box's network may read. */
export const openApi = () =>
  new Hono<WithBox>()
    .get(
      '/summary',
      report((box) => ({ internet: { state: box.hasInternet ? 2 : 0 } })),
    )
    .get(
      '/device',
      report((box) => ({
        device: { modelname: models[box.model], user_configured: Number(box.password !== null) },
      })),
    );

/** The administrator's part of the API, the same at home and remotely. Whoever mounts it checks the rights. */
export const settingsApi = () =>
  new Hono<WithBox>()
    .use(({ req, var: { box } }, next) =>
      req.path.endsWith(`/api/${box.closedPath}`) ? refuse(401, 'Not allowed') : next(),
    )
    .on(['POST', 'PUT'], '*', (context, next) => {
      const { box } = context.var;
      // Comes before any form is read, so even an invalid write uses up the refusal. The box's
      // flag lasts for one write, while a 'refusing' behaviour in the context isn't reset here.
      if (!box.refusesNextWrite && context.get('behaviour') !== 'refusing') return next();
      box.refusesNextWrite = false;
      return refuse(500, 'The setting could not be saved');
    })
    .get(
      '/hosts_me',
      report((box) => ({ host: hostsOf(box)[0] })),
    )
    .get(
      '/hosts',
      report((box) => ({ hosts: { list: hostsOf(box) } })),
    )
    .get(
      '/repeater',
      report((box) => ({ list: repeatersOf(box) })),
    )
    .get(
      '/zolv_repeater',
      report((box) => ({ devices: { extender_list: extendersOf(box) } })),
    )
    .get(
      '/ip',
      report(() => ({ wan: { ip: { address: '203.0.113.42', mac: '02:4B:55:42:4F:F0' } } })),
    )
    .get('/wireless', report(wirelessOf))
    .get(
      '/wireless/scheduler',
      report((box) => ({ wireless: { scheduler: box.wifiPauses } })),
    )
    .put(
      '/wireless/scheduler',
      write(switchForm, (box, form) => (box.wifiPauses.enable = form.enable)),
    )
    .post(
      '/wireless/scheduler',
      write(ruleForm, (box, form) => changeRule(box.wifiPauses, form)),
    )
    .put('/wireless/:band{(?:24|5|6)}', write(networkForm, changeNetwork))
    .put(
      '/wireless_wifi_guest',
      write(guestForm, ({ guest }, { ssid, passphrase, security }) =>
        Object.assign(guest, { id: ssid, security: { passphrase, protocol: security } }),
      ),
    )
    .get(
      '/wireless_wifi_guest_status',
      report((box) => ({ enable: box.guest.enable })),
    )
    .put(
      '/wireless_wifi_guest_status',
      write(switchForm, (box, form) => (box.guest.enable = form.enable)),
    )
    .get('/parent_control', boxPauses)
    .put(
      '/parent_control',
      write(switchForm, (box, form) => (box.boxPauses.enable = form.enable)),
    )
    .get('/parent_control/scheduler', boxPauses)
    .post(
      '/parent_control/scheduler',
      write(ruleForm, (box, form) => changeRule(box.boxPauses, form)),
    )
    .put('/parent_control_host', write(switchForm.extend({ macaddress: z.string() }), restrict))
    .post(
      '/reboot',
      write(z.strictObject({}), (box) => box.restart()),
    );
