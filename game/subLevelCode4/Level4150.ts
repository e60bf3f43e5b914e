import { type Cues, hide, loop, once, say, show, wait } from "../scripts/frames/cues";
import {
	SelectPanelFrame,
	type SelectQuestion,
	type SelectTableEntry,
} from "../scripts/frames/SelectPanelFrame";

type Hidden = Omit<SelectTableEntry, "icon" | "speak">;

/** What has to be hidden: the line that asks, and for each place the line and what is seen. */
function question(
	number: number,
	line: number,
	places: Readonly<Record<string, readonly [number, Hidden?]>>,
) {
	const choices = Object.entries(places).map(([iconName, [speak, more]], i) => {
		return { icon: `${number}_${i + 1}`, iconName, speak: [speak], spineName: "nan", ...more };
	});
	return { qes: [line], answer: number, choices } satisfies SelectQuestion;
}

/** Seven things in a dormitory must be hidden before the supervisor has looked everywhere. */
export class Level4150 extends SelectPanelFrame {
	protected total = 7;
	protected select = { loops: true };
	protected intro = [];
	json = [
		question(1, 1, {
			头顶: [2, { animation: "4150_2" }],
			柜子: [3, { spineName: "su_guan", animation: "4150_3_1" }],
			脚底: [4, { animation: "4150_4", correct: true, before: [hide("guo")] }],
		}),
		question(2, 5, {
			贿赂: [6, { animation: "4150_6" }],
			头顶: [7, { animation: "4150_7", correct: true, before: [hide("mian_2")] }],
			肚子: [8, { animation: "4150_8" }],
		}),
		question(3, 9, {
			射油: [10],
			瓶子: [11, { correct: true, before: [hide("pi_jiu"), show("niu_nai")] }],
			喝掉: [12, { animation: "4150_8" }],
		}),
		question(4, 13, {
			饮料: [14, { spineName: "bing_xiang", animation: "4150_14" }],
			鞋子: [15, { spineName: "bing_xiang", animation: "4150_15", correct: true }],
			书籍: [16, { spineName: "bing_xiang", animation: "4150_16" }],
		}),
		question(5, 17, {
			不动: [18],
			柜子: [19, { correct: true, before: [hide("gou")], after: [once("su_guan", "4150_19"), wait(1.5)] }],
			上交: [20, { animation: "4150_20" }],
		}),
		question(6, 21, {
			雪糕: [22, { spineName: "bing_gui", animation: "4150_22" }],
			女友: [23, { spineName: "bing_gui", animation: "4150_23" }],
			水: [24, { spineName: "bing_gui", animation: "4150_24", correct: true }],
		}),
		{
			...question(7, 25, {
				床上: [26, { before: [hide("nv")] }],
				冰柜: [31, { before: [hide("nv")] }],
				床下: [32, { before: [hide("nv")] }],
			}),
			// The girl is put into the coat that hangs there in full view.
			found: {
				thing: "da_yi",
				scene: [hide("nv"), once("da_yi", "4150_29"), say(27), loop("su_guan", "4150_32"), say(30)],
			},
		},
	];
	protected revive = [];

	/** What he has on his head or under his feet stays there. */
	protected idleOf(figure: string): string {
		return figure === "nan" ? (["idle", "4150_4"][this.count] ?? "4150_7") : "idle";
	}

	/** The supervisor has an opinion on each answer. */
	protected sceneOf(choice: SelectTableEntry): Cues {
		const opinion = choice.correct
			? [loop("su_guan", "4150_31"), say(29)]
			: [loop("su_guan", "4150_30"), say(28)];
		const after = choice.correct ? [this.rest("su_guan")] : [];
		return [...super.sceneOf(choice), ...opinion, ...after];
	}
}
