import { getOverviewTemplates } from '../../../core/reports/endpoints';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { asDefinition } from './definitionContent';

/** The definition of a trait by its code, never that of another one. */
export function useDefinition(code: string | undefined) {
  const { content, isLoading, hasFailed, reload } = useLoaded(code, async (asked) =>
    bodyOf(await getOverviewTemplates(`DEFINITION_${asked}`)),
  );
  return {
    /** Absent while it loads. */
    definition: isLoading ? undefined : asDefinition(content?.content),
    /** The service has nothing to tell about the trait. */
    isUndefined: content !== undefined && content.content === undefined,
    /** There when it couldn't be had: asks again. */
    define: hasFailed ? reload : undefined,
  };
}
