import type {Drawing} from './drawing.ts'
import {ink} from './palette.ts'
import {bush, bust, cloud, cushion, house, neighbours, scene, sparkle, tree} from './scenery.ts'
export const illustrations: Record<string, Drawing> = {
  people: scene(600, 100, ...Object.values(neighbours).map((n, i) => bust(n, i * 84, 100, 84))),
  street: scene(
    400,
    200,
    cushion(400, 200),
    house(60, 170, {width: 60, height: 70, wall: '#fff', roof: ink.coral}),
    house(130, 170, {width: 70, height: 100, wall: '#FFE9DB', roof: ink.primary, floors: 3, flat: true}),
    house(210, 170, {width: 60, height: 60, wall: '#fff', roof: ink.teal}),
    tree(290, 170, 70, '#2FBFA3'),
    bush(300, 170, 40, '#12877A'),
    cloud(240, 50, 60),
    sparkle(50, 40, 10),
  ),
}
