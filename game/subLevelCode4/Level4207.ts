import { type ItemTableEntry, reminding } from "../scripts/frames/give/itemTable";
import { PropBarFrame, type PropTableEntry } from "../scripts/frames/give/PropBarFrame";
import {
	type Cues,
	hear,
	hearOut,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	say,
	show,
	sound,
	together,
	wait,
	write,
} from "../scripts/frames/shared/cues";

/** Something that a runner needs; some need several things. */
const kit = (iconName: string, runner: number, more: ItemTableEntry = {}): PropTableEntry => ({
	iconName,
	answerId: runner,
	speakId: runner + 1,
	spineName: `ren${runner}_zhan`,
	...more,
});

/** What goes through the heads of runners. */
const thinking = (...runners: readonly number[]) =>
	show(...runners.map((number) => `ren${number}_zhan/wish${number}`));

/** Ten runners stand at the start of a race, and none of them can begin yet. */
export class Level4207 extends PropBarFrame {
	protected override introWaits = false;
	protected override shuffled = false;
	protected override laidOut = "4_1 8 6_1 7 5 11_2 3 4_2 11_1 10_2 6_2 4_3 9 2 10_1".split(" ");
	override readonly misses = "heard";
	override refusals = { "4_3>ren10_zhan": 17, "11_1>ren3_zhan": 18 };
	config = {
		"4_1": kit("风车", 3),
		"8": kit("篮球", 7, { after: [hearOut(14)] }),
		"6_1": kit("咖啡", 5),
		"7": kit("龙卷风", 6),
		// Her words stand where her wish was.
		"5": kit("篮子", 4, { before: [hide("ren4_zhan/wish4")] }),
		"11_2": kit("偃月刀", 10),
		"3": kit("黄金鞋", 2),
		"4_2": kit("武器", 3),
		"11_1": kit("赤兔马", 10),
		"10_2": kit("小汽车", 9),
		"6_2": kit("工牌", 5),
		"4_3": kit("马", 3),
		"9": kit("状元帽", 8),
		"2": kit("蘑菇", 1, { effID: 13 }),
		"10_1": kit("司机", 9),
	};
	/** She calls; then some at the line think of where they want to go. */
	protected override intro = [say(1), thinking(3, 4, 5, 8)];
	/** Whoever is stuck sees what the others lack. */
	protected override follows = [
		reminding(
			[],
			now(() => [thinking(...[2, 6, 7, 9, 10].filter((runner) => !this.hasAnyOf(runner)))]),
		),
	];
	/** Off they go, and away from the goal: all but the hedgehog, who has time to look where it is. */
	protected override closing = [
		meanwhile(
			together(
				...Array.from({ length: 9 }, (_, i) => [
					wait(1 + i * 0.12),
					moveBy(`ren${i + 2}_pao`, 1.6, { x: -1050 }),
				]),
			),
		),
		show("zhong_dian"),
		say(15),
		hide("sha_fa"),
		moveTo("ren1_pao", 2.2, { x: 50, y: -350, scale: 1.7 }),
		show("jin_bei"),
		loop("laba", "crowns"),
		sound("yes"),
		say(16),
	];

	/** With everything he needs he runs off; till then a sign tells how much is missing. */
	protected override afterOf(entry: ItemTableEntry): Cues {
		const { answerId = 0 } = entry;
		const rows = Object.entries<PropTableEntry>(this.config);
		const left = rows.filter(([row, other]) => other.answerId === answerId && !this.given.has(row)).length;
		// He thinks of the first thing no longer: the sign is enough.
		if (left)
			return [
				hide(`ren${answerId}_zhan/wish${answerId}`),
				show(`que${answerId}`),
				write(`que${answerId}/word`, `还差${left}样`),
			];
		const sign = rows.filter(([, other]) => other.answerId === answerId).length > 1 ? [`que${answerId}`] : [];
		const runs = [hide(`ren${answerId}_zhan`, ...sign), show(`ren${answerId}_pao`)];
		return [...super.afterOf(entry), ...runs, ...(answerId === 9 ? [] : [hear(12)])];
	}

	private hasAnyOf(runner: number): boolean {
		return Object.entries<PropTableEntry>(this.config).some(
			([row, { answerId }]) => answerId === runner && this.given.has(row),
		);
	}
}
