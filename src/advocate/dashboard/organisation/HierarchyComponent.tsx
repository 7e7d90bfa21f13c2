import { useState } from 'react';
import { View } from 'react-native';
import type { Branch } from '../../../core/advocate/records';
import type { Id } from '../../../foundation/id';
import AccordionListItem from './AccordionListItem';
import { childrenOf, sorted } from './tree';

interface Props {
  data?: Branch[];
  /** Told the branch above, too. The root stands for the caller's own branch: without a node. */
  onPressNode?: (node?: Branch, above?: Branch) => void;
  /** Leads are given away: the advocates of the lowest branches are left out. */
  assignLead?: boolean;
}

/** An organisation as a tree, of which one branch is open at each level. */
export default function HierarchyComponent({ data, onPressNode, assignLead = false }: Props) {
  return <Siblings nodes={sorted(data)} level={0} assignLead={assignLead} onPressNode={onPressNode} />;
}

interface SiblingsProps extends Pick<Props, 'onPressNode'> {
  nodes: readonly Branch[];
  level: number;
  above?: Branch;
  assignLead: boolean;
}

function Siblings({ nodes, level, above, assignLead, onPressNode }: SiblingsProps) {
  const [open, setOpen] = useState<Id>();
  // What has been opened once stays, as it was left; all else isn't drawn yet, since organisations are large
  const [drawn, setDrawn] = useState<readonly Id[]>([]);

  const toggle = (id: Id) => {
    setOpen(open === id ? undefined : id);
    if (!drawn.includes(id)) setDrawn([...drawn, id]);
  };
  return (
    <View>
      {nodes.map((node, index) => {
        const children = childrenOf(node, assignLead);
        return (
          <AccordionListItem
            key={node.id}
            node={node}
            level={level}
            collapsed={node.id !== open}
            endNode={index === nodes.length - 1}
            onPress={() => onPressNode?.(level === 0 ? undefined : node, above)}
            onToggle={() => toggle(node.id)}
          >
            {children.length === 0 ? undefined : drawn.includes(node.id) ? (
              <Siblings
                nodes={children}
                level={level + 1}
                above={node}
                assignLead={assignLead}
                onPressNode={onPressNode}
              />
            ) : null}
          </AccordionListItem>
        );
      })}
    </View>
  );
}
