import type { Picture } from "../../engine";
import { Level4029 } from "../../game/subLevelCode4/Level4029";
import { combined } from "../kit/combined";
import {
	BEHIND,
	breathe,
	doll,
	type Face,
	halfOf,
	inTwoHands,
	portrait,
	posing,
	shake,
	shock,
	sneak,
	still,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, disc, drawing, hang, line, markup, picture, resized, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { swaddled } from "../kit/swaddled";
import { curtain, door, fishBowl, jar, painting, wardrobe, windowFrame } from "../kit/things";
import { turned } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { tokens } from "../scene/stage";
import { higher } from "../scene/tall";
import { thing } from "../scene/thing";

export default level(Level4029, () => {
	const head = (size: number, face: Face = "friendly") =>
		picture(`baby ${size} ${face}`, size, size, () =>
			hang(portrait("baby", size, { face }), size / 2, size / 2),
		);
	const swaddledBaby = (face: Face) => swaddled("#9ad0f5", head(104, face));
	const baby = head(84);
	const SLEEPS = ["calm", "crying"] as const;
	/** Whoever is carried sleeps, until the alarm clock rings. */
	const bundle = inTwoHands(swaddledBaby("calm"), 0.3, 0.22);
	const howling = inTwoHands(swaddledBaby("crying"), 0.3, 0.22);
	const startled = breathe({ thing: howling, face: "shocked" });
	/** Somebody or something that carries a baby: asleep, and awake again. */
	const carrying = (base: Picture, x: number, y: number, size: number) =>
		[bundle, howling].map((one) => combined(base, [one, x, y, size]));
	const minds = breathe({ thing: bundle });
	/** High up on her head. */
	const onHat = (who: Picture) => picture(`${who.name} on a hat`, 160, 246, () => hang(who, 104, 132, 0.72));
	const sheet = painting({ width: 200, height: 250, color: "#8a5a35", ground: "#f6e7c1", motif: "free" });
	const master = portrait("old-man", 120);
	const pane = windowFrame({ width: 210, height: 230 });
	const baomu = halfOf(
		"nanny",
		doll("woman-curly-hair", { clothes: "apron", top: "orange", face: "friendly" }),
	);
	const drapes = curtain({ width: 270, height: 260, color: "#8fb8f0" });
	const body = picture(
		"jacket in a photograph",
		130,
		90,
		() => shape("M10 90Q14 12 65 8Q116 12 120 90z", "#4a5a78") + line("M40 16L65 50L90 16", "#fff3da", 8),
	);
	/** One hand has a finger too many. */
	const fingers = (x: number, count: number) =>
		line(
			times(count, (i) => {
				const turn = (Math.PI * (i + 0.5)) / count;
				return `M${x} 74L${(x - 24 * Math.cos(turn)).toFixed(1)} ${(74 - 26 * Math.sin(turn)).toFixed(1)}`;
			}),
			"#3a3340",
			5,
		) + disc(x, 76, 10, "#3a3340");
	const arms = picture(
		"drawn arms",
		190,
		100,
		() => line("M46 26Q2 66 56 78M144 26Q188 66 134 78", "#3a3340", 9) + fingers(62, 6) + fingers(128, 5),
	);
	const image = combined(sheet, [body, 0, -62], [master, 0, 20]);
	const armed = combined(image, [arms, 0, -56]);
	const held = combined(armed, [bundle, 0, -66, 0.5]);
	/** With hands again he reaches for what he could never turn off. */
	const clock = icon("alarm-clock", 110);
	const washing = picture(
		"washing",
		200,
		300,
		() => line("M20 300V20H180V300", "#9a6238", 12) + hang(icon("t-shirt", 170), 100, 120),
	);
	const bowl = resized(fishBowl(icon("tropical-fish", 62)), 1.6);
	/** Half of a swimming ring that floats on it: nobody could go down there. */
	const ring = (sweep: 0 | 1) => {
		const [y, out] = [94, sweep ? -1 : 1];
		return (
			line(`M38 ${y}A52 16 0 0 ${sweep} 142 ${y}`, "#f0464d", 19) +
			line(
				`M82 ${y + out * 16}H98M46 ${y + out * 8}L56 ${y + out * 12}M134 ${y + out * 8}L124 ${y + out * 12}`,
				"#ffffff",
				17,
			)
		);
	};
	const pool = picture(
		"bowl with a swimming ring",
		180,
		230,
		() => at(0, 60, markup(bowl)) + ring(1) + ring(0),
	);
	/** He sits in it up to his chin. */
	const bathing = (face: Face) =>
		picture(
			`bath ${face}`,
			180,
			230,
			() => at(0, 60, markup(bowl)) + ring(1) + hang(head(84, face), 90, 62) + ring(0),
		);
	/** The rice is gone, and somebody else is in it. */
	const hideout = drawing("jar with fingers on its rim", 250, 252, () =>
		[
			at(0, 12, markup(jar({ width: 250, height: 240, water: false }))),
			...[22, 168].map((x) =>
				times(
					4,
					(i) =>
						box(x + i * 15, 4 + (i % 3 ? 0 : 4), 15, 32, "#e9b48e", 8) +
						box(x + 2 + i * 15, 5 + (i % 3 ? 0 : 4), 10, 25, "#ffd9b8", 6),
				),
			),
		].join(""),
	);
	const rocker = picture(
		"rocking mu_ma",
		240,
		260,
		() =>
			hang(icon("horse", 210), 120, 112) +
			line("M14 214Q120 274 226 214", "#b9794a", 16) +
			line("M70 200V232M168 200V232", "#8b5a34", 12),
	);
	const cat = icon("cat", 150);
	const dog = icon("dog", 200);
	const scrolls = { width: 240, height: 400 };
	/** Whoever has shut himself in there has caught his clothes in the door. */
	const hem = picture(
		"cloth caught in a door",
		90,
		120,
		() =>
			shape("M40 6Q46 2 50 8Q56 50 82 92Q74 104 62 98Q52 112 40 102Q26 112 18 98Q30 50 40 6z", "#8e5bd0") +
			line("M44 18Q40 60 34 96M48 22Q56 62 60 92", "#6f40ac", 5) +
			line("M20 96Q28 108 40 100Q52 110 62 96Q74 102 80 92", "#c9a6f2", 5),
	);
	const shutCabinet = combined(wardrobe(scrolls), [hem, 6, -112]);
	const entrance = { width: 210, height: 370 } as const;

	return {
		row: {
			configId: 4029,
			levelName: "带娃大师",
			title: "12个宝宝全醒了！\n家里人都躲哪儿去了？",
			time: 120,
			tipType: "E",
		},
		card: { at: [135, 60], width: 480 },
		...itemScene(Level4029, {
			place: livingRoom({ width: 1650, only: [], wall: "#f3dcc0" }),
			things: () => [
				moving("men", door(entrance), { idle2: still({ shows: door({ ...entrance, open: true }) }) }).at(
					-560,
					-130,
				),
				thing("pane", pane).at(-330, 120),
				improves(
					"baomu",
					combined(pane, [baomu, 0, -8, 0.58]),
					...carrying(combined(pane, [baomu, -14, -8, 0.58]), 34, -46, 0.5),
				)
					.at(-330, 15)
					.hidden(),
				thing("chuang_lian", drapes).at(-330, 125),
				// On a tall phone she is larger, and has a baby on her head.
				higher(
					moving("photo", image, {
						idle2: still({ shows: armed }),
						idle3: still({ shows: held }),
						rings: shake({ shows: combined(armed, [howling, -18, -66, 0.5], [clock, 32, -66, 0.72]) }),
					})
						.at(-6, 284)
						.inSight(),
					90,
				),
				moving("gui_zi", shutCabinet, {
					idle2: still({ shows: wardrobe({ ...scrolls, open: true, coats: false }) }),
				})
					.at(252, -176)
					.inSight(),
				improves(
					"yi_jia",
					washing,
					...SLEEPS.map((face) => combined(washing, [head(84, face), -62, 8, 0.8])),
				).at(660, -180),
				person(
					"baba",
					"man-beard",
					{ clothes: "shirt", top: "green" },
					{ idle: sneak, idle2: minds, idle3: startled },
				)
					.at(-560, -190)
					.scaled(0.75)
					.hidden(),
				person(
					"nainai",
					"old-woman",
					{ clothes: "tunic", top: "purple" },
					{
						idle: still({ face: "calm" }),
						idle2: breathe({ thing: bundle, face: "tearful" }),
						idle3: startled,
					},
				)
					.at(322, -180)
					.scaled(0.72)
					.hidden(),
				improves("gou", dog, ...carrying(dog, 30, 44, 0.6)).at(-478, -300),
				person(
					"mama",
					"woman",
					{ clothes: "frock", top: "pink", build: "fat" },
					{
						idle: posing(
							{ handL: [128, 92], handR: [74, 60], lean: 13, head: 9, legR: 14 },
							{ face: "angry", watches: "down left", carries: true },
						),
						idle2: breathe({ thing: bundle, face: "happy" }),
						idle3: breathe({ thing: bundle, face: "laughing" }),
						starts: shock({ thing: howling }),
					},
					{ second: { hat: onHat(bundle) }, wakes: { hat: onHat(howling) } },
				)
					.at(44, -366)
					.scaled(1.36),
				improves("mu_ma", rocker, ...carrying(rocker, 26, 44, 0.66)).at(530, -340),
				person(
					"nainai2",
					"woman-white-hair",
					{ clothes: "tunic", top: "teal", holds: icon("broom", 190), holdsIn: "left" },
					{
						idle: posing(
							// She would rather not be seen.
							{ handL: BEHIND, handR: BEHIND, crouch: 22, head: 4 },
							{ face: "fearful", watches: "up right", carries: true },
						),
						idle2: breathe({ thing: bundle, face: "happy" }),
						idle3: startled,
					},
				)
					.at(-253, -402)
					.scaled(1),
				thing("hideout", hideout).at(-252, -275),
				improves("yu_gang", pool, ...SLEEPS.map(bathing)).at(400, -388),
				improves("cat", cat, ...carrying(cat, 20, 26, 0.54)).at(-660, -380),
			],
			tokens: tokens("baby", baby, 12),
			lifts: true,
			items: {
				mama: { hint: "宝宝给粉裙子的妈妈", says: [["mama", "一手抱娃，一手……也想抱娃。"]] },
				gou: { hint: "宝宝给左边的大狗，它有耐心", says: [["gou", "汪……嘘，他睡着了。"]] },
				cat: { hint: "宝宝给最左边的猫", says: [["cat", "喵。（比逗猫棒好玩）"]] },
				yi_jia: { hint: "宝宝给右边晾着的T恤", says: [["yi_jia", "袖子这么大，装个娃正好。"]] },
				yu_gang: {
					hint: "宝宝给右边的大鱼缸，泡个澡",
					says: [["yu_gang", "咕噜。（这条鱼，怎么没有尾巴？）"]],
				},
				photo: {
					hint: "衣柜上的铅笔给墙上的照片，再给他一个宝宝",
					says: [["photo", "一百岁了，重新上岗！"]],
				},
				baba: { hint: "点开最左边的门，宝宝给爸爸", says: [["baba", "我在开会！……好吧，散会。"]] },
				"mama 2": { hint: "再给粉裙子的妈妈一个宝宝", says: [["mama", "再来一个？坐头上，抓稳了！"]] },
				mu_ma: { hint: "宝宝给右边的木马", says: [["mu_ma", "咯吱，咯吱。（摇篮，我也会当）"]] },
				baomu: { hint: "蓝窗帘往左划开，宝宝给窗外的人", says: [["baomu", "我今天休息……算了，来一个。"]] },
				nainai: { hint: "点开大衣柜，宝宝给里面的奶奶", says: [["nainai", "捉迷藏，\n你们也太快了！"]] },
				nainai2: { hint: "宝宝给缸后面的白发外婆", says: [["nainai2", "扫地可以，哄睡更是绝招。"]] },
				bi: {
					look: turned(icon("pencil", 92), 45, 104, 30),
					at: [262, 219],
					onto: "photo",
					says: [["photo", "有手了！六根？多画了一根。"]],
				},
				men: { by: "tap" },
				chuang_lian: { by: "left" },
				gui_zi: { by: "tap" },
			},
			voices: {
				mama: "woman",
				gou: "animal",
				cat: "animal",
				yi_jia: "ghost",
				yu_gang: "animal",
				photo: "oldMan",
				baba: "man",
				mu_ma: "animal",
				baomu: "woman",
				nainai: "oldWoman",
				nainai2: "oldWoman",
			},
			lines: {
				1: ["mama", "该带娃了！"],
				10: ["mama", "全睡着了。谁也别出声……"],
				11: ["mama", "谁的闹钟？！"],
				22: ["mama", "还剩一个？……我好像还有地方。"],
				21: ["photo", "有手了，忍不住。"],
				23: ["yu_gang", "咕噜。（温水，有泳圈，欢迎小朋友）"],
				15: ["photo", "我也想抱，可是我没有手！"],
				18: effect("door", "4029_11"),
				19: effect("whoosh", "4029_12"),
				20: effect("alarm", "4029_20"),
			},
		}),
	};
});
