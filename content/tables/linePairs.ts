import type { FillLineConfig } from "../../game/scripts";

/** What belongs together in the line-matching levels: at most ten pairs each, the left one first, without commas. */
export const linePairs = {
	7001: [
		["爸爸的爸爸", "爷爷"],
		["妈妈的弟弟", "舅舅"],
		["爸爸的工资卡", "归妈妈管"],
		["孙悟空的师父", "唐僧"],
		["牛郎的老婆", "织女"],
		["红孩儿的妈妈", "铁扇公主"],
		["白雪公主的室友", "七个小矮人"],
		["猫咪的员工", "铲屎官"],
		["闹钟的仇人", "赖床的我"],
		["我妈的偶像", "别人家的孩子"],
	],
} as const satisfies Readonly<Record<number, readonly (readonly [left: string, right: string])[]>>;

export type LineMatchId = keyof typeof linePairs;

/** The name of the clip that says an item. */
export function pairSound(id: number | string, pair: number, side: 0 | 1): string {
	return `pair_${id}_${pair}_${side}`;
}

/** The table that the levels read. */
export const fillLinesConfig: FillLineConfig[] = Object.entries(linePairs).map(([id, pairs]) => {
	const texts = (side: 0 | 1) => pairs.map((pair) => pair[side]).join(",");
	const sounds = (side: 0 | 1) => pairs.map((_, i) => pairSound(id, i, side)).join(",");
	return {
		id: Number(id),
		front: texts(0),
		frontSound: sounds(0),
		after: texts(1),
		afterSound: sounds(1),
	};
});
