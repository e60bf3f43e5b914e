import type { Picture } from "../../engine";
import { Level4140 } from "../../game/subLevelCode4/Level4140";
import { combined } from "../kit/combined";
import {
	breathe,
	dance,
	drink,
	give,
	greet,
	type HeadName,
	inTwoHands,
	keeping,
	type Look,
	laugh,
	type Motions,
	motion,
	portrait,
	posing,
	runOff,
	shake,
	shakeHead,
	shock,
	swing,
} from "../kit/figures";
import { grip } from "../kit/handle";
import { type IconName, icon } from "../kit/icons";
import { palace } from "../kit/places";
import { at, box, disc, drawing, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { chair } from "../kit/things";
import { emperorHat, officialHat } from "../kit/things/court";
import { level } from "../level";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { area, group, nearestLast, type Thing, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";
import { words } from "../scene/words";

export default level(Level4140, () => {
	const HAIR = "#2f2a3a";
	/** A bun with a golden pin, whose pearls swing, and a flower. */
	const bun = (flower: IconName) =>
		drawing(
			`bun with ${flower}`,
			190,
			120,
			() =>
				oval(95, 46, 36, 34, HAIR) +
				oval(95, 88, 58, 34, HAIR) +
				line("M70 30Q92 16 114 28M52 80Q90 58 134 76", "#5a5268", 5) +
				line("M28 92L168 50", "#f5b730", 7) +
				disc(170, 48, 11, "#e0463f") +
				line("M170 58V96", "#f5b730", 3) +
				disc(170, 82, 6, "#fff6e0") +
				disc(170, 98, 7, "#fff6e0") +
				hang(icon(flower, 70), 52, 82),
		);
	/** What an empress wears: a golden bird between strings of pearls. */
	const crown = drawing(
		"phoenix crown",
		250,
		170,
		() =>
			shape("M62 158Q44 84 86 66Q125 50 164 66Q206 84 188 158Q125 134 62 158z", "#2f86c0") +
			shape("M58 164L62 134Q125 106 188 134L192 164Q125 138 58 164z", "#f5b730") +
			[76, 125, 174].map((x, i) => disc(x, i % 2 ? 130 : 138, 8, "#e0463f")).join("") +
			hang(icon("phoenix-bird", 112), 125, 58) +
			times(4, (i) => disc(48, 112 + i * 15, 7, "#fff6e0") + disc(202, 112 + i * 15, 7, "#fff6e0")),
	);
	/** Whoever serves at court wears them down to his belt. */
	const pearls = picture("long string of pearls", 150, 170, () => {
		const string = times(15, (i) => {
			// Its ends meet the neck.
			const way = (i - 7) * 0.35;
			const [x, y] = [75 + 55 * Math.sin(way), 80 + 60 * Math.cos(way)];
			return disc(x, y, 10, "#b9a27a") + disc(x, y, 8.5, "#fff8ea") + disc(x - 2.5, y - 3, 2.5, "#ffffff");
		});
		return string + line("M75 150V168", "#e0463f", 9) + disc(75, 146, 11, "#e0463f");
	});
	/** White horsehair on a stick: no official goes without it. */
	const whisk = picture(
		{ name: "horsehair whisk", held: grip(0.24, 0.34) },
		110,
		230,
		() =>
			line("M82 40Q34 40 26 104T6 196M82 44Q50 56 48 116T32 212", "#ded8cb", 15) +
			line("M82 42Q42 48 38 110T20 206M82 46Q60 62 60 118T54 204", "#fffdf6", 13) +
			box(76, 34, 13, 192, "#8a4a2c", 6) +
			disc(82, 38, 14, "#f5b730"),
	);
	/** The emperor, as somebody sees him. */
	const likeness = (name: string, who: Picture) =>
		inTwoHands(
			picture(
				{ name, tells: true },
				150,
				170,
				() =>
					box(0, 0, 150, 170, "#a8552c", 10) +
					box(11, 11, 128, 148, "#fff6e0", 5) +
					hang(who, 75, 108) +
					at(75, 50, `<g transform="translate(-60 -35) scale(.5)">${markup(emperorHat)}</g>`),
			),
			0.46,
			0.1,
		);
	const gong = picture(
		"gong in its frame",
		210,
		230,
		() =>
			box(8, 10, 18, 210, "#8a3a2c", 6) +
			box(184, 10, 18, 210, "#8a3a2c", 6) +
			box(0, 4, 210, 20, "#b5483a", 10) +
			box(0, 208, 50, 18, "#b5483a", 8) +
			box(160, 208, 50, 18, "#b5483a", 8) +
			line("M70 20L78 50M140 20L132 50", "#f5d58a", 5) +
			disc(105, 116, 74, "#c98a24") +
			disc(105, 113, 70, "#f2b940") +
			disc(105, 113, 48, "#ffd36b") +
			disc(105, 113, 22, "#f2b940"),
	);
	/** As loud as it looks. */
	const noise = (text: string, x: number) =>
		thing(
			"",
			picture("burst of noise", 280, 140, () =>
				shape(
					"M16 74L0 42L40 46L38 10L78 32L102 0L130 26L168 2L186 30L228 8L230 44L280 42L258 72L278 108L232 102L222 136L184 110L152 140L126 112L84 136L76 106L30 118L40 88z",
					"#ffe27a",
				),
			),
		)
			.at(x, 232)
			.scaled(0.9)
			.holding(words(text, 56, [210, 80], "#d8322c"));
	const plate = picture(
		"sign that sends home",
		150,
		66,
		() => box(0, 0, 150, 66, "#8a3a2c", 16) + box(6, 6, 138, 54, "#d2453e", 12),
	);
	const sock = combined(icon("socks", 120), [icon("sewing-needle", 76), 30, -24]);

	const sits = keeping(breathe(), { seat: "sits", crouch: 4, handL: [35, 24], handR: [35, 24] });
	/** What whoever sits there does in each trial, left and right. */
	const trials: Motions = {
		sits,
		"1L": sits,
		"1R": dance(),
		"2L": posing({ handL: [112, 140], handR: [24, 92] }, { talks: true, face: "content" }),
		"2R": motion(0.8, { face: "wailing" }, (share, _, length) => ({
			handL: [120, 170],
			handR: [120, 170],
			headUp: 4 + 3 * swing(share, length, 0.2),
			x: 3 * swing(share, length, 0.1),
		})),
		"3L": breathe({
			face: "friendly",
			thing: likeness("portrait of the emperor", portrait("man-beard", 104)),
		}),
		"3R": breathe({ face: "happy", thing: likeness("pig as emperor", icon("pig-face", 104)) }),
		"4L": shock(),
		"4R": posing(
			{ handL: [124, 96], lean: 4, head: 6 },
			{ side: "left", watches: "down left", thing: icon("cheese-wedge", 76), face: "friendly" },
		),
		"5L": shakeHead(),
		caught: posing({ handL: [30, 90], handR: [30, 90] }, { face: "startled", thing: icon("chicken", 130) }),
		"5R": sits,
		"6L": give({ thing: icon("teacup-without-handle", 100) }),
		"6R": drink({ thing: icon("teacup-without-handle", 100) }),
		"7L": posing(
			{ handL: [116, 190], handR: [60, 76] },
			{ face: "happy", thing: icon("shopping-bags", 150) },
		),
		"7R": posing({ handL: [34, 84], handR: [46, 92] }, { face: "calm", thing: sock }),
		"8L": posing(
			{ handL: [60, 30], handR: [92, 196], lean: 4 },
			{ talks: true, thing: icon("megaphone", 130) },
		),
		"8R": sits,
		laughs: laugh(),
		rules: posing({ handL: [84, 150], handR: [60, 40] }, { face: "sly", watches: "left" }),
	};
	/** They stand in a row until it is their turn. */
	const ladies: readonly (readonly [head: HeadName, flower: IconName, look: Look])[] = [
		["woman", "hibiscus", { top: "pink", trim: "gold" }],
		["woman-curly-hair", "sunflower", { top: "orange", trim: "red" }],
		["woman-red-hair", "rosette", { top: "purple", trim: "white", hair: "black" }],
		["woman", "blossom", { top: "mint", trim: "teal" }],
		["woman-blonde-hair", "cherry-blossom", { top: "sky", trim: "navy", hair: "black" }],
		["woman-curly-hair", "tulip", { top: "yellow", trim: "orange" }],
		["woman-red-hair", "lotus", { top: "rosy", trim: "purple", hair: "black" }],
		["woman", "rose", { top: "red", trim: "gold" }],
		["woman-blonde-hair", "hyacinth", { top: "green", trim: "yellow", hair: "black" }],
	];
	const ROW = [-300, 300, 220, 335, 255, -220, -335, -180, -255];

	/** What else there is to see in a trial. */
	const seen: Readonly<Record<number, readonly Thing[]>> = {
		2: [thing("", icon("musical-notes", 100)).at(-240, 220), noise("啊——！", 246)],
		4: [thing("", icon("rat", 100)).at(-46, -226).mirrored()],
		8: [noise("皇上怕黑！", -246)],
	};
	/** The hint of each trial, and what he says when whoever sits left or right goes home. */
	const ANSWERS: readonly (readonly [hint: string, left: string, right: string])[] = [
		["敲一下锣，再点右边的姑娘，她坐不住", "坐得好好的，怎么走了？", "椅子上有钉子？请回！"],
		["敲一下锣，再点右边的姑娘，保住耳朵", "会唱的走了，咱家的耳朵怎么办？", "再唱，瓦片要掉了！请回！"],
		["敲一下锣，再点右边的姑娘，画得太像", "画得多好！怎么让她走了？", "真像！……咳，快走！"],
		["敲一下锣，再点左边的姑娘，她怕老鼠", "请回！顺便……把老鼠也带走！", "胆大的走了，谁来保护咱家？"],
		["敲一下锣，再点左边的姑娘，鸡会作证", "鸡都替你承认了！请回！", "鸡在那位怀里呢！她冤枉！"],
		["敲一下锣，再点右边的姑娘，她也渴了", "给咱家倒茶的，你也送走？", "咱家的茶，好喝吗？请回！"],
		["敲一下锣，再点左边的姑娘，她太能买", "再买，皇上就得去摆摊了！", "补袜子的走了，皇上又要露脚趾！"],
		["敲一下锣，再点左边的姑娘，嗓门太大", "别喊了！宫外都听见了！", "嘴最严的走了！完了完了！"],
	];

	return {
		row: {
			configId: 4140,
			levelName: "皇后大选",
			title: "皇宫选皇后！\n敲锣看表演，不合格的请回",
			time: 210,
			tipType: "E",
		},
		card: { at: [0, 62], width: 720, after: 7.2 },
		...selectScene(Level4140, {
			place: palace({ wall: "#8fb5ad", without: ["lanterns"] }),
			things: () => [
				motto("八关选后", "old"),
				group(
					"court",
					nearestLast(
						ladies.map(([head, flower, look], i) =>
							person(
								`nv${i + 1}`,
								head,
								{ clothes: "robe", young: true, hat: bun(flower), ...look },
								{ ...trials, idle: breathe() },
								{ crowned: { hat: crown } },
							)
								.at(ROW[i], i % 5 < 3 ? -165 : -130)
								.scaled(0.5),
						),
					),
					person(
						"gong_gong",
						"man-white-hair",
						{ clothes: "robe", top: "blue", trim: "gold", hat: officialHat, holds: whisk, wears: pearls },
						{
							bows: greet(),
							dances: dance(),
							runs: runOff(),
						},
					).at(0, -165),
					group(
						"chairs",
						[-200, 200].map((x) =>
							thing("", chair({ width: 190, height: 330, color: "#b5483a" })).at(x, -270),
						),
					),
				),
				group(
					"trial",
					ANSWERS.map((_, i) => group(`${i + 1}`, seen[i + 1] ?? []).hidden()),
				),
				["nv_zuoL", "nv_zuoR"].map((seat, side) =>
					area(seat, side ? 200 : -200, -200, 300, 560).holding(
						thing("home", plate)
							.at(0, -262)
							.holding(words("请回", 44, [120, 50]))
							.hidden(),
					),
				),
				// It stands before both seats: a press on it, or a finger's width beside it, sends nobody home.
				taps(area("", 0, -500, 264, 270), Level4140, "showWomanAnim", "", { anyhow: true }),
				taps(
					moving("luo", gong, { rings: shake({ sound: "gong" }) }).at(0, -500),
					Level4140,
					"showWomanAnim",
					"",
					{ anyhow: true },
				),
			],
			speaker: "gong_gong",
			questions: ANSWERS.map(([hint, left, right]) => ({
				hint,
				choices: [
					{ onto: "nv_zuoL", says: left },
					{ onto: "nv_zuoR", says: right },
				],
			})),
			voices: { gong_gong: "oldMan", nv8: "woman" },
			lines: {
				1: ["gong_gong", "皇后大选，现在开始！"],
				2: ["gong_gong", "每关来两位。敲一下锣，她们就表演。"],
				3: ["gong_gong", "第一关：坐有坐相！"],
				4: ["gong_gong", "第二关：唱首歌听听！"],
				5: ["gong_gong", "第三关：画一画皇上！"],
				6: ["gong_gong", "第四关：胆子要大！"],
				7: ["gong_gong", "第五关：御膳房少了只鸡，谁拿的？"],
				8: ["gong_gong", "第六关：哎呀，咱家口渴了……"],
				9: ["gong_gong", "第七关：国库没钱了，谁会过日子？"],
				10: ["gong_gong", "最后一关：皇上怕黑。千万别说出去！"],
				21: effect("spring", "4140_1"),
				22: effect("scream", "4140_2"),
				23: effect("laugh", "4140_3"),
				24: effect("gasp", "4140_4"),
				25: effect("chicken", "4140_5"),
				26: effect("pour", "4140_6"),
				27: effect("coin", "4140_7"),
				28: effect("whistle", "4140_8"),
				11: ["gong_gong", "中间送错了人！……娘娘留步，等等咱家！"],
				12: ["nv8", "还有第九关：公公，你跳个舞！"],
				13: ["gong_gong", "八关全过！恭喜皇后娘娘！"],
				14: ["gong_gong", "锣都没敲，就送走了？这关不算！"],
			},
		}),
	};
});
