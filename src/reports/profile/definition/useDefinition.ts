import { useEffect, useState } from 'react';
import { getOverviewTemplates } from '../../../core/reports/endpoints';
import { bodyOf } from '../../../foundation/access';
import { asDefinition, type DefinitionContent } from './definitionContent';

const nothing: DefinitionContent = {};

/** The definition of a trait; empty while it loads and when it can't be had, never that of another one. */
export function useDefinition(code: string): DefinitionContent {
  const [loaded, setLoaded] = useState<{ code: string; content: DefinitionContent }>();

  useEffect(() => {
    let isCurrent = true;
    getOverviewTemplates(`DEFINITION_${code}`).then(
      (reply) => {
        if (isCurrent) setLoaded({ code, content: asDefinition(bodyOf(reply)?.content) });
      },
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [code]);

  return loaded?.code === code ? loaded.content : nothing;
}
