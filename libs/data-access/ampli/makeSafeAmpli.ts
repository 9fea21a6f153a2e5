import { installSideEffectInterceptor } from './installSideEffectInterceptor';
import { safely } from './safely';
import { type Ampli, getVoidPromiseResult } from './src/Ampli';

/**
 * A view of a tracking plan in which no call throws, not even one of a method that doesn't exist. The plan is made
 * when it is first used: its hundreds of methods would hold up the start for nothing.
 */
export const makeSafeAmpli = <Plan extends Ampli>(createPlan: () => Plan, label: string) => {
  const prefix = `[Ampli:${label}]`;
  let plan: Plan | undefined;
  const getPlan = () => {
    if (!plan) {
      plan = createPlan();
      installSideEffectInterceptor(plan, prefix);
    }
    return plan;
  };

  const missingAmpliMethod = (name: string) => () => {
    const source = `libs/data-access/ampli/src/${label.toLowerCase()}/ampli/index`;
    console.error(
      `${prefix} called missing method "${name}" — event was not recorded. Verify the method exists in ${source}.`,
    );
    return getVoidPromiseResult();
  };

  return new Proxy({} as Plan, {
    get(_, name) {
      const member = Reflect.get(getPlan(), name);
      if (typeof member === 'function')
        return (...args: unknown[]) =>
          safely(
            () => member.apply(plan, args),
            `${prefix} ${String(name)} failed`,
            `${prefix} ${String(name)} promise rejected`,
          );
      // With a `then`, `await` would take it for a promise.
      const isMethodName = typeof name === 'string' && name !== 'then' && !name.startsWith('_');
      return name in getPlan() || !isMethodName ? member : missingAmpliMethod(name);
    },
  });
};
