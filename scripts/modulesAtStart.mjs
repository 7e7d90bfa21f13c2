import { parse } from '@babel/parser';

const isFunction = ({ type }) => type === 'FunctionExpression' || type === 'ArrowFunctionExpression';

/** The places in its list of needs from which a module takes others while it is run itself. */
function takenAtOnce(factory) {
  const [, take, , , , , needs] = factory.params.map(({ name }) => name);
  const places = [];
  const look = (node) => {
    if (Array.isArray(node)) return node.forEach(look);
    if (typeof node?.type !== 'string') return undefined;
    if (node.type === 'CallExpression') {
      const { callee, arguments: given } = node;
      if (callee.name === take && given[0]?.object?.name === needs) places.push(given[0].property.value);
      // What is called where it stands runs at once, all other functions later
      if (isFunction(callee)) look(callee.body);
    }
    if (isFunction(node) || /^(FunctionDeclaration|ObjectMethod|ClassMethod)$/.test(node.type)) return undefined;
    return Object.values(node).forEach(look);
  };
  look(factory.body);
  return places;
}

/** How many modules a phone's bundle has, and how many of them run before it can draw anything. */
export function modulesAtStart(bundle) {
  const modules = new Map();
  const first = [];
  for (const part of bundle.split(/\n(?=__[dr]\()/)) {
    const [, started] = /^__r\((\d+)\)/.exec(part) ?? [];
    if (started) first.push(Number(started));
    if (!part.startsWith('__d(')) continue;
    const [factory, id, needs] = parse(part).program.body[0].expression.arguments;
    modules.set(id.value, { factory, needs: needs?.elements?.map((need) => need?.value) ?? [] });
  }
  const run = new Set();
  const waiting = [...first];
  while (waiting.length) {
    const id = waiting.pop();
    const module = modules.get(id);
    if (run.has(id) || !module) continue;
    run.add(id);
    waiting.push(...takenAtOnce(module.factory).map((place) => module.needs[place]));
  }
  return { all: modules.size, atStart: run.size };
}
