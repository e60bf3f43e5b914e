import { itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { PropBarFrame, type PropTableEntry } from "../scripts/frames/give/PropBarFrame";
import {
	type Cues,
	grab,
	hear,
	hide,
	lookAt,
	loop,
	moveTo,
	say,
	show,
	wait,
} from "../scripts/frames/shared/cues";

const leaves = (monster: string): Cues => [
	moveTo(`${monster}/tag`, 0.1, { opacity: 0 }),
	moveTo(monster, 0.7, { opacity: 0 }),
	hide(monster),
];

/** What beats one of the monsters: it says why, and is gone. */
const beats = (iconName: string, monster: string, line: number): PropTableEntry => ({
	iconName,
	...right(line, "beaten", {
		spineName: monster,
		effID: 16,
		after: leaves(monster),
	}),
});

/** What all of them like. */
const feeds = (iconName: string, line: number): PropTableEntry => ({ iconName, ...losing([line, 4]) });

/** All the monsters of a Monday come at once. Ten things beat one each; three make them stronger. */
export class Level4141 extends PropBarFrame {
	protected total = 10;
	protected waits = true;
	protected soundsFirst = true;
	config = itemTable("", {
		coffee: beats("咖啡", "sleepy", 2),
		alarm: beats("闹钟", "later", 3),
		lunch: beats("便当", "hungry", 7),
		bicycle: beats("自行车", "late", 8),
		racket: beats("电蚊拍", "mosquito", 9),
		toothbrush: beats("牙刷", "breath", 10),
		umbrella: {
			...right(11, "beaten", { spineName: "rain", effID: 16, from: { figure: "girl", wears: "umbrella" } }),
			after: leaves("rain"),
		},
		torch: beats("手电筒", "fear", 12),
		comic: beats("漫画", "bored", 13),
		ice: beats("冰棍", "heat", 14),
		pillow: feeds("枕头", 17),
		phone: feeds("手机", 18),
		pepper: feeds("辣椒", 19),
	});
	protected closing = [
		lookAt("girl"),
		show("win"),
		loop("girl", "cheers"),
		say(5),
		loop("girl", "shocked"),
		say(20),
		wait(1),
	];
	protected loss = [lookAt("girl"), loop("girl", "shocked"), hear(6), grab("girl"), wait(0.6)];
}
