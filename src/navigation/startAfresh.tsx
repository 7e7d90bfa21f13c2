import { type ComponentType, useState } from 'react';

interface ScreenProps {
  route: { params?: object };
}

/** The screen begins anew whenever it is opened with other parameters: nothing of the former record stays. */
export function startAfresh<Props extends ScreenProps>(Screen: ComponentType<Props>): ComponentType<Props> {
  return function Afresh(props: Props) {
    const { params } = props.route;
    const [opening, setOpening] = useState({ params, number: 0 });
    if (opening.params !== params) setOpening({ params, number: opening.number + 1 });
    return <Screen key={opening.number} {...props} />;
  };
}
