import { Label } from "../../engine";
import { Level8028 } from "../../game/subLevelCode8/Level8028";
import {
	eat,
	hop,
	keeping,
	motion,
	open,
	posing,
	rage,
	shake,
	shock,
	sit,
	sneak,
	still,
	swing,
	talk,
	turnBack,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { classroom } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { board, crate, door, longArm, plant } from "../kit/things";
import { thought } from "../kit/thought";
import { pill, tray, ui } from "../kit/ui";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { paperMotto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { conversation, replyButtons } from "../scene/replies";
import { stage } from "../scene/stage";
import { tell } from "../scene/steps";
import { group, Thing, thing } from "../scene/thing";
import { accepts, item, taps } from "../scene/toolkit";
import { veil } from "../scene/veil";
import { buttonWords } from "../scene/words";

export default level(Level8028, () => {
	/** Writes on the board, and sees nothing. */
	const chalk = picture("chalk", 60, 60, () => line("M22 44L42 8", "#ffffff", 11));
	const writes = motion(1.6, { back: true, thing: chalk }, (share) => ({
		lean: -6,
		handR: [132 + swing(share, 8, 0.4), 262 + swing(share, 10, 1.6)],
	}));

	/** It is bright outside, and comes in below the door. */
	const daylight = picture(
		"daylight below a door",
		330,
		90,
		() => faint(0.6, shape("M96 4H308L250 88H0z", "#fff0b0")) + box(92, 0, 220, 8, "#fffbe0", 4),
	);
	const openDoor = picture("open classroom door", 200, 320, () =>
		markup(door({ width: 200, height: 320, open: true })),
	);

	/** She is the wind: it whirls round her, and takes some leaves with it. */
	const gust = picture("whirl round her", 330, 210, () => {
		// Bands that are broad in front of her and run out behind.
		const bands =
			"M34 4Q-10 20 24 44Q150 108 292 58Q340 36 300 8Q318 30 280 42Q150 76 40 32Q14 20 34 4zM62 88Q34 96 58 116Q160 164 268 118Q298 102 276 84Q282 98 260 106Q160 134 74 106Q56 98 62 88zM94 152Q78 160 96 174Q164 204 232 174Q252 162 238 150Q238 160 226 166Q164 184 106 166Q94 160 94 152z";
		return (
			faint(0.5, at(0, 7, shape(bands, "#58b7d6"))) +
			faint(0.92, shape(bands, "#eafaff")) +
			at(44, 36, hang(icon("maple-leaf", 62), 0, 0), 1, -30) +
			at(286, 92, hang(icon("fallen-leaf", 54), 0, 0), 1, 20) +
			at(104, 172, hang(icon("maple-leaf", 50), 0, 0), 1, 60)
		);
	});

	/** Why she had to go now. */
	const cone = icon("soft-ice-cream", 100);

	const sack = (peeps: boolean) =>
		picture(
			peeps ? "sack that laughs" : "sack",
			190,
			200,
			() =>
				shape("M60 44Q0 90 14 170Q20 200 95 200T176 170Q190 90 130 44z", "#c9a15a") +
				shape("M52 10Q95 30 138 10L128 50H62z", "#b98a45") +
				line("M58 48H132", "#8a5a35", 10) +
				times(3, (i) => line(`M${50 + i * 40} 90v70`, "#b98a45", 4)) +
				(peeps
					? oval(95, 122, 62, 30, "#4a2c18") +
						[72, 118].map((x) => disc(x, 120, 14, "#ffffff") + disc(x + 3, 120, 7, "#221f2e")).join("")
					: ""),
		);

	/** A parcel with feet. */
	const parcel = picture(
		"parcel",
		220,
		240,
		() =>
			[70, 128].map((x) => box(x, 206, 40, 30, "#2f3a63", 10)).join("") +
			at(0, 20, markup(crate({ width: 220, height: 190 }))),
	);

	/** What the wind brings with each of her replies. */
	const BLOWN: Readonly<Record<number, IconName>> = {
		1: "dashing-away",
		2: "maple-leaf",
		3: "snowflake",
		4: "cyclone",
		5: "notebook",
		6: "feather",
		7: "wind-face",
	};
	const flock = (what: IconName) =>
		picture(
			{ name: `flock of ${what}`, flies: true },
			330,
			200,
			() => hang(icon(what, 110), 60, 120) + hang(icon(what, 84), 180, 46) + hang(icon(what, 96), 274, 140),
		);

	/** The teacher stands on it, so that her face is seen over whoever steals past. */
	const step = picture(
		{ name: "step before the board", furnishes: true },
		236,
		92,
		() => box(0, 8, 236, 84, "#a9744a", 6) + box(0, 0, 236, 26, "#c98f5e", 6),
	);

	const notice = picture(
		{ name: "notice", tells: true },
		96,
		110,
		() => box(0, 0, 96, 110, "#fffaf0", 6) + times(4, (i) => line(`M16 ${26 + i * 20}h64`, "#c98752", 6)),
	);

	const rules = taps(thing("gui_ze2", tray(640, 296)).at(0, -392).above(25), Level8028, "hideGuZe").holding(
		new Thing("text").size(580, 184).at(0, 42).tinted(ui.text).with(Label, {
			text: "楼下来了冰淇淋车！\n她假装是一阵风，溜出教室。\n想得太久，老师就会回头：\n快点她，让她装成盆栽！",
			size: 40,
			wrap: true,
			shrink: true,
		}),
		thing("", pill(270, 84))
			.at(0, -96)
			.holding(buttonWords("知道了", 42, [230, 70])),
	);

	return {
		row: {
			configId: 8028,
			levelName: "溜出教室",
			title: "装成一阵风，溜出教室！\n老师回头前，点她躲好",
			time: 0,
			tipType: "E",
			isAi: 1,
		},
		card: { at: [-80, 160], width: 690, without: ["gui_ze2", "hei"] },
		...stage({
			place: classroom({ only: ["board", "clock"] }),
			things: [
				moving("men", door({ width: 200, height: 320, color: "#c0643c" }), {
					open: open({ shows: openDoor }),
				})
					.at(285, -130)
					.scaled(1.18),
				paperMotto("风平浪静"),
				// That is where she wants to go.
				thing("", daylight).at(250, -172),
				// The chalk is at the last stroke.
				new Thing("").size(300, 80).at(-104, 392).tinted(0xffffff).with(Label, { text: "作文：", size: 58 }),
				new Thing("").size(220, 90).at(186, 366).tinted(0xffffff).with(Label, { text: "风", size: 80 }),
				taps(thing("notice", notice).at(314, 304).scaled(0.84), Level8028, "showGuZe"),
				group("blown", ...Object.entries(BLOWN).map(([turn, what]) => thing(turn, flock(what)).hidden())).at(
					-420,
					300,
				),
				moving("ma_dai", sack(false), {
					"8028_16": shake({ shows: sack(true), length: 1.2 }),
					idle2: still({ shows: sack(true) }),
					hops: hop({ shows: sack(true) }),
				}).at(-312, -130),
				thing("", board({ width: 150 })).at(-296, 330),
				thing("", step).at(58, -88),
				person(
					"lao_shi",
					"woman-curly-hair",
					{ clothes: "suit", top: "purple" },
					{
						idle: writes,
						// She looks past the pot before her.
						idle3: keeping(talk({ face: "pondering" }), { lean: -8 }),
						"8028_25": turnBack(),
						"8028_26": rage(),
						"8028_16": shock({ back: true }),
						knows: talk({ face: "friendly" }),
					},
				)
					.at(58, -50)
					.scaled(1.05),
				accepts(
					taps(
						group(
							"nv",
							group("wish", thing("", thought("soft-ice-cream")).at(-92, 322).scaled(0.95)),
							person(
								"nv",
								"girl",
								{ clothes: "frock", top: "mint", build: "small" },
								{
									idle: posing(
										{ handL: [104, 120], handR: [112, 150], lean: -7, head: 4, legL: -7, legR: 8, up: 14 },
										{ watches: "right", face: "stuffed" },
									),
									climb: sneak(),
									idle2: sit(),
									caught: shock(),
									licks: eat({ thing: cone }),
								},
							),
							thing("gust", gust).at(0, 74),
							thing("pen", plant({ height: 250 }))
								.anchor(0.5, 0)
								.hidden(),
							moving("xiang", parcel, { climb: hop() }).hidden(),
						)
							.size(190, 300)
							.anchor(0.5, 0)
							.at(-156, -222)
							.scaled(1.5),
						Level8028,
						"cang",
					),
					"hezi",
					[tell(Level8028, "TriggerCall")],
					{ onlyOnce: false },
				),
				item("hezi", crate({ width: 130, height: 110 }))
					.at(-290, 397)
					.hidden(),
				grabber(longArm("#ffdcbf", "smooth", "#9a6be0")),
				group("hei", veil("", "#1d1826", 26))
					.faded(0)
					.above(24),
				rules,
			],
			bubbles: ["lao_shi", "nv"],
			beside: [replyButtons(Level8028)],
		}),
		...conversation(new Level8028().jsonArr, {
			voices: { lao_shi: "woman", nv: "girl" },
			asks: "lao_shi",
			replies: "nv",
			rounds: [
				{
					ask: "谁在后面动？",
					replies: [
						["是风", "是风。呼——"],
						["没有人！", "没有人！真的没有人！"],
						["是我，我去买冰淇淋", "是我，我去买冰淇淋，您要吗？"],
					],
					smile: "呼——",
				},
				{
					ask: "风怎么会有脚步声？",
					replies: [
						["它穿了我的鞋", "因为……它穿了我的鞋！"],
						["那是树叶", "那是树叶，被我吹得到处跑。"],
						["对不起，我轻点", "对不起老师，我轻点！"],
					],
					smile: "秋天到了",
				},
				{
					ask: "窗户都关着，你从哪儿来的？",
					replies: [
						["从北方来", "从北方来。天气预报说过我。"],
						["从第三排来", "从第三排，靠窗那个座位。"],
						["从我妈那儿来", "我妈说，我是捡来的……"],
					],
					smile: "一路没买票",
				},
				{
					ask: [
						["lao_shi", "嗯，是听说了。"],
						["lao_shi", "那今天是几级？"],
					],
					replies: [
						["三到四级", "三到四级，阵风五级。"],
						["三年级", "三年级！……二班。"],
						["我还没考级", "钢琴三级，风还没考。"],
					],
					smile: "再大就飞了",
				},
				{
					ask: [
						["lao_shi", "挺专业。"],
						["lao_shi", "我桌上的作业本呢？"],
					],
					replies: [
						["我还没写呢", "啊？今天就要交吗？"],
						["吹跑了", "不好意思，全吹跑了。呼——"],
						["在我书包里", "在我书包里，我抄完就还！"],
					],
					smile: "风不写作业",
				},
				{
					ask: "那袋土豆怎么在笑？",
					replies: [
						["里面是小明", "里面是小明，他也想出去！"],
						["它想起了笑话", "它想起了一个土豆笑话。"],
						["风吹得它痒", "是我吹的，它怕痒。"],
					],
					smile: "土豆怕痒",
				},
				{
					ask: "风，你会背课文吗？",
					replies: [
						["会！床前明月光", "会！床前明月光，疑是……糟了。"],
						["昨天没背", "昨天没背，明天补行吗？"],
						["呼——呼——呼——", "呼——呼呼——呼——"],
					],
					smile: "词不多，好背",
				},
				{
					ask: "背得真好！我得看看你长什么样！",
					replies: [
						["别看，我没洗脸", "别看别看！我没洗脸！"],
						["老师再见！", "老师再见！"],
						["您先闭上眼睛", "您先闭上眼睛，数到一百！"],
					],
					hint: "架子上的纸箱，拖到女孩身上",
				},
			],
			lines: {
				35: ["lao_shi", "哦，是个快递。放门口吧。"],
				36: ["lao_shi", "怎么没声音了？我看看！"],
				37: ["lao_shi", "咦，教室里有盆花？真好看。"],
				38: ["lao_shi", "风，你怎么梳着两条辫子？"],
				39: ["lao_shi", "风可不会这么说话！"],
				40: ["lao_shi", "对了，风……我的要草莓味。"],
				42: ["nv", "老师在写黑板，快走！"],
			},
		}),
	};
});
