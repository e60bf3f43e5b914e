import rows from "virtual:level-rows";
import type { AssetKind } from "../../engine";

/** The lists of the level select, by their titles. */
const TITLES = ["最新关卡", "主编推荐", "八十年代", "音乐连线", "对话选择", "变身改造", "绝处逢生"] as const;

export type ListTitle = (typeof TITLES)[number];

type Row = (typeof rows)[number];

/** The lists that all levels of a series are in without saying so: always, or if they name no others. */
const ALWAYS: Readonly<Record<number, ListTitle>> = { 4: "主编推荐" };
const USUALLY: Readonly<Record<number, ListTitle>> = { 7: "音乐连线", 8: "对话选择" };

/** A list to which no tab leads: what is searched, made over, joined and poured. */
const QUIET = "wuguang";
const QUIET_SERIES: readonly number[] = [1, 2, 5, 7, 9];

function isIn({ configId, lists }: Row, title: ListTitle | typeof QUIET): boolean {
	if (lists === "none") return false;
	const series = Math.floor(configId / 1000);
	if (title === QUIET) return QUIET_SERIES.includes(series);
	if (title === "最新关卡" || title === ALWAYS[series]) return true;
	return lists ? lists.includes(title) : title === USUALLY[series];
}

/** The first of the songs; the list of music begins with it and goes round. */
const FIRST_SONG = 7002;
const songPlace = ({ configId }: Row) => (configId - FIRST_SONG + 10_000) % 10_000;

/** A list names its levels, the newest first, but for the music; the first list also says how each is played. */
export function listOf(title: ListTitle | typeof QUIET) {
	const named = rows.filter((row) => isIn(row, title));
	named.sort((a, b) => (title === "音乐连线" ? songPlace(a) - songPlace(b) : b.orderId - a.orderId));
	const data = named.map((row) =>
		title === "最新关卡"
			? {
					levelId: row.configId,
					name: row.levelName,
					time: row.time,
					tipType: row.tipType,
					state: `${row.state ?? 0}`,
				}
			: { levelId: row.configId, name: "", imageUrl: "" },
	);
	return { success: true, code: 200, msg: "success", data };
}

/** Each list is made when it is first asked for: the start needs one of them. */
export async function late(_kind: AssetKind, title: string) {
	return [...TITLES, QUIET].includes(title as ListTitle) ? listOf(title as ListTitle) : undefined;
}
