/*
 * Drives one speed test: look for an obstacle, obtain access if needed, start the measurement,
 * collect the native step events, and end in a result or a popup. The ref with the steps doubles
 * as the sign that a run is active, and it is emptied on failure, on conclusion and on blur so
 * that later events fall away. State holds only what is rendered, namely the overlay and the last
 * measured pair. Events arrive only between focus and blur, and only on Android.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Analytic } from '@/analytics/Analytic';
import { showPopup, useBlur, useFocus, useScreenCalls } from '@/components';
import { hasMeterPermissions } from '@/features/account/networkMonitoring';
import { openChat } from '@/features/chat/liveChatActions';
import { isAndroid, networkMeter, type MeasuredStep } from '@/libraries';
import type { ScreenNavigation } from '@/navigation/routes';
import { useAppDispatch } from '@/store/hooks';
import { clearPopUp } from '@/store/slices/popup';
import { findObstacle, grantAccess, reportResult, startMeasurement } from './actions';
import { popups, troubleReports, type Trouble } from './popups';
import { findingOf, reportOf, type MeasuredSteps } from './result';

const page = 'SPEEDTESTPROCESS';

/** The run of a test, from the press to its result or its popup. Whatever lies over the page is `shown`. */
export function useSpeedTest(navigation: ScreenNavigation, { startsAtOnce }: { startsAtOnce: boolean }) {
  const dispatch = useAppDispatch();
  const { ask, send } = useScreenCalls();
  const [shown, setShown] = useState<'access' | 'running' | 'result'>();
  const [measured, setMeasured] = useState<MeasuredSteps>();
  /** Nothing while no test runs: late events change nothing then. */
  const steps = useRef<Partial<MeasuredSteps>>(undefined);
  const listener = useRef<{ remove(): void }>(undefined);
  // Counts the starts rather than holding a flag, so a retest changes the value again and triggers
  // the effect anew.
  const [run, setRun] = useState(0);

  const chat = () => ask(openChat({ code: '3', payload: { faqTitle: 'Cek jaringan', page } }));

  function leave() {
    setShown(undefined);
    if (!navigation.isFocused()) return;
    // Past the page with the first steps, which a link from the chat leaves out.
    navigation.pop(navigation.getState().routes.at(-2)?.name === 'SPEEDTEST' ? 2 : 1);
  }

  function measure() {
    // A fresh object both marks the run as active and discards the steps of the run before.
    steps.current = {};
    setShown('running');
    setRun(count => count + 1);
  }

  function explain(trouble: Trouble) {
    setShown(undefined);
    troubleReports[trouble]();
    dispatch(showPopup(popups[trouble]({ retest: check, chat, leave })));
  }

  async function fail() {
    // Emptied before the wait below, so events that arrive meanwhile can neither fail the run a
    // second time nor conclude it.
    steps.current = undefined;
    setShown(undefined);
    // When the permission check itself fails, permission is assumed, and the popup speaks of a
    // failed test instead.
    const isPermitted = await hasMeterPermissions().catch(() => true);
    // The user may have left the page during the wait, and then no popup follows.
    if (navigation.isFocused()) explain(isPermitted ? 'failed' : 'permission');
  }

  // An effect event sees the current callbacks without being a dependency, so a plain render does
  // not start another measurement.
  const startRun = useEffectEvent(() =>
    ask(startMeasurement(), { onDone: () => Analytic.onLoadSpeedTest(), onFail: fail }),
  );
  useEffect(() => {
    // The count is 0 on mount, when nothing has been asked for yet.
    if (run > 0) startRun();
  }, [run]);

  function keep(step: MeasuredStep) {
    if (!steps.current) return;
    if (!step.success) return void fail();
    // A later step in the same direction replaces the earlier one.
    steps.current[step.thpDirection === 'DOWNLOAD' ? 'download' : 'upload'] = step;
  }

  function conclude({ success }: { success: boolean }) {
    const { download, upload } = steps.current ?? {};
    // After a failed step the ref is already empty, so the finish event that may follow adds no
    // second popup.
    if (!steps.current) return;
    const finding = success ? findingOf({ download, upload }) : 'failed';
    if (finding === 'failed' || !download || !upload) return void fail();
    // Ends the run before its outcome is shown, so a repeated finish event is ignored.
    steps.current = undefined;
    if (finding !== 'measured') return explain(finding);
    dispatch(clearPopUp());
    setMeasured({ download, upload });
    setShown('result');
    Analytic.onSpeedtestResult();
  }

  useFocus(() => {
    if (isAndroid) listener.current = networkMeter.listen({ onStepFinished: keep, onOcmFinished: conclude });
  });
  // Leaving the page gives up the run: its steps are dropped, and a new focus only listens again
  // without resuming it.
  useBlur(() => {
    listener.current?.remove();
    steps.current = undefined;
    setShown(undefined);
  });

  // An obstacle other than wifi opens the access sheet, from which the test continues through
  // grant or stops with deny.
  function check() {
    ask(findObstacle(), {
      onDone(obstacle) {
        if (obstacle === 'wifi') return explain('wifi');
        if (!obstacle) return measure();
        Analytic.onLoadCekJaringanAkses();
        setShown('access');
      },
      onFail: fail,
    });
  }

  const begin = useEffectEvent(() => startsAtOnce && check());
  useEffect(() => void begin(), []);

  return {
    shown,
    measured,
    check,
    chat,
    leave,
    grant() {
      Analytic.onBeriAksesCekJaringan();
      setShown(undefined);
      // Goes straight to the measurement once access is granted, without looking for obstacles
      // again.
      ask(grantAccess(), { onDone: measure, onFail: fail });
    },
    deny() {
      Analytic.onBatalCekJaringan();
      setShown(undefined);
    },
    /** The test goes on, and still shows its result. */
    hide() {
      Analytic.onAbortSpeedtest();
      setShown(undefined);
    },
    retest() {
      Analytic.onTryAgainSpeedtestResult();
      check();
    },
    report() {
      if (!measured) return;
      // The result leaves with the page, so it is still there when the report has to be sent again.
      send(reportResult(reportOf(measured)), {
        onDone: () => ask(openChat({ code: '18', payload: { action: 'speedtest', page } })),
      });
    },
  };
}
