import { getOverviewTemplates } from '../../../core/reports/endpoints';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { asDefinition } from './definitionContent';

/** The definition of a trait by its name at the service, never that of another one. */
export function useDefinition(name: string | undefined) {
  const { content, isLoading, hasFailed, reload } = useLoaded(name, async (asked) =>
    bodyOf(await getOverviewTemplates(asked)),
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
