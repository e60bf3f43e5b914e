import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	type Cues,
	hear,
	lookAt,
	loop,
	meanwhile,
	moveBy,
	moveOnto,
	moveTo,
	now,
	once,
	say,
	show,
	sound,
	staysPut,
	together,
	wear,
} from "../scripts/frames/shared/cues";

/** A guest, once his host has what was missing: they stand side by side from then on. */
const match = (host: string, guest: string, line: number, missing: string, notYet?: number): ItemTableEntry =>
	right(line, undefined, {
		spineName: host,
		needs: missing ? [missing] : undefined,
		notYet,
		rest: "loves",
		waits: true,
		before: [
			staysPut(guest),
			meanwhile(moveTo(guest, 0.4, { scale: 0.76 })),
			moveOnto(guest, `beside ${host}`, 0.4),
			loop(guest, "loves"),
		],
	});

/** What a host is missing, when it is his turn. */
const missing = (host: string, turn: number, line: number, notYet?: number): ItemTableEntry => ({
	...right(line, "delighted", { spineName: host, skin: "ready", needs: turn, notYet }),
	answerId: 0,
});

/** Who comes, and with which words; she just stands there, and looks round. */
const GUESTS = [
	["zombie", 1],
	["student", 2],
	["frog", 3],
	["pilot", 4],
	["granny", 0],
	["librarian", 5],
	["cat", 6],
	["vampire", 7],
] as const;

/** Eight guests come to a castle to find a match. Each host is only ready for his when he has what he is missing. */
export class Level4125 extends MapStepFrame {
	config = itemTable("", {
		zombie: match("xin_niang", "zombie", 10, "sha_lian", 30),
		student: match("zhu", "student", 12, "shu", 31),
		frog: match("gong_zhu", "frog", 14, "deng", 32),
		pilot: match("nv_wu", "pilot", 16, "qi_qiu", 33),
		granny: match("wei_lian", "granny", 17, ""),
		librarian: match("mu_bei", "librarian", 19, "shui_hu", 34),
		cat: match("lao_shu", "cat", 21, "hu_die", 35),
		vampire: right(22, undefined, {
			waits: true,
			spineName: "vampire",
			needs: ["zhong"],
			notYet: 36,
			before: [
				meanwhile(moveTo("vampire", 0.4, { scale: 0.5, angle: 180 })),
				moveOnto("vampire", "beside chuanglian", 0.4),
			],
		}),
		sha_lian: missing("xin_niang", 0, 9),
		shu: missing("zhu", 1, 11, 41),
		deng: missing("gong_zhu", 2, 13, 42),
		qi_qiu: missing("nv_wu", 3, 15, 43),
		shui_hu: {
			...missing("mu_bei", 5, 18, 44),
			skin: undefined,
			begins: [sound("pour")],
			spineAnim: ["turns", "blooms"],
			rest: "blooms",
			waits: true,
		},
		hu_die: missing("lao_shu", 6, 20, 45),
		zhong: {
			answerId: 0,
			needs: 7,
			before: [hear(23), once("zhong", "idle2"), loop("zhong", "strikes"), wear("vampire", "bat")],
			speakId: 8,
		},
	});
	override readonly refusals = {
		xin_niang: 51,
		zhu: 52,
		gong_zhu: 53,
		nv_wu: 54,
		wei_lian: 55,
		lao_shu: 56,
		">xin_niang": 57,
		">granny": 58,
	};
	protected override readonly trueUntil = { 55: "granny" };
	protected override intro = [now(() => this.between())];
	/** One couple has misunderstood each other. */
	protected override closing = [
		loop("cat", "hungry"),
		say(37),
		loop("lao_shu", "clings"),
		wear("lao_shu", "up"),
		together([moveOnto("lao_shu", "up the curtain", 0.6)], [moveOnto("cat", "below the curtain", 0.9)]),
		say(38),
	];

	/** She has come for somebody of her own. */
	protected override wishOf(somebody: string): number | undefined {
		return somebody === "granny" && !this.given.has("granny") ? 46 : super.wishOf(somebody);
	}

	/** The next guest walks in. */
	protected override between(): Cues {
		const [guest, line] = GUESTS[this.count];
		return [
			this.untilOver(
				lookAt(`hall of ${guest}`),
				show(guest),
				loop(guest, "walk"),
				moveBy(guest, 0.9, { x: 713 }),
				loop(guest, "idle"),
				...(line ? [say(line)] : []),
			),
		];
	}
}
