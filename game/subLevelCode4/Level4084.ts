import { PropBarFrame, type PropTableEntry } from "../scripts/frames/give/PropBarFrame";
import { hide, loop, meanwhile, moveBy, say, show, start, wait } from "../scripts/frames/shared/cues";

/** A car, which needs two things in this order, with the lines that are said then. */
const car = (page: number, first: string, then: string, line: number): Record<string, PropTableEntry> => {
	const common = { spineName: `car${page}`, answerId: page };
	return {
		[first]: { ...common, iconName: first, spineAnim: "idle2" },
		[then]: {
			...common,
			iconName: then,
			spineAnim: "idle3",
			needs: [first],
			notYet: 20 + page,
			before: [start("wang", "glad", "idle")],
			speakId: line,
		},
	};
};

/** What lies in the second bar. */
const PROPS = ["白油漆", "金箍棒", "大炮", "剪刀", "锤子", "黄色金蚕丝布"];

const DRIVERS = ["唐僧", "孙悟空", "大力王", "豹纹眼镜男", "独眼海盗", "皇上四郎"];

/** Six cars are rebuilt, each with one thing for its one driver. */
export class Level4084 extends PropBarFrame {
	protected override waits = false;
	override readonly misses = "heard";
	protected override intro = [];
	override readonly refusals = {
		...Object.fromEntries(DRIVERS.map((driver) => [`${driver}>`, [31, 32]])),
		">": [33, 34],
		"锤子>car3": 35,
	};
	config: Record<string, PropTableEntry> = Object.fromEntries(
		Object.entries({
			...car(1, "白油漆", "唐僧", 1001),
			...car(2, "金箍棒", "孙悟空", 1),
			...car(3, "大炮", "大力王", 1002),
			...car(4, "豹纹眼镜男", "剪刀", 2),
			...car(5, "锤子", "独眼海盗", 1003),
			...car(6, "黄色金蚕丝布", "皇上四郎", 3),
		}).map(([key, row]) => [key, PROPS.includes(key) ? { ...row, bar: 2 } : row]),
	);
	protected override closing = [
		loop("wang", "glad"),
		wait(1),
		hide("PageView", "wang"),
		show("jam", "queue", "snail"),
		say(11),
		meanwhile(moveBy("snail", 5, { x: 420 })),
		say(12),
	];

	/** What a driver has said goes with his car. Whoever is quicker sees the next one drive off before the page turns. */
	override updateCurrentPageIndex(): void {
		if (this.playing > 1) return;
		this.hideAllduihua();
		super.updateCurrentPageIndex();
	}
}
