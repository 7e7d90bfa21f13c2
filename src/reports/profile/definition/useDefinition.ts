import { useEffect, useState } from 'react';
import { getOverviewTemplates } from '../../../core/reports/endpoints';
import { bodyOf } from '../../../core/request/reply';
import { asDefinition, type DefinitionContent } from './definitionContent';

/** The definition of a trait, never that of another one: absent while it loads, empty when it can't be had. */
export function useDefinition(code: string): DefinitionContent | undefined {
  const [loaded, setLoaded] = useState<{ code: string; content: DefinitionContent }>();

  useEffect(() => {
    let isCurrent = true;
    getOverviewTemplates(`DEFINITION_${code}`)
      .catch(() => undefined)
      .then((reply) => {
        if (isCurrent) setLoaded({ code, content: asDefinition(bodyOf(reply)?.content) });
      });
    return () => {
      isCurrent = false;
    };
  }, [code]);

  return loaded?.code === code ? loaded.content : undefined;
}
