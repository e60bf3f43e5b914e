import { Level4218 } from "../../game/subLevelCode4/Level4218";
import {
	cheer,
	comeIn,
	drink,
	eat,
	greet,
	hit,
	lowHat,
	motion,
	phone,
	portrait,
	posing,
	pulledDown,
	sleep,
	swing,
	think,
	walkOff,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import {
	at,
	box,
	disc,
	faint,
	hang,
	line,
	onBothSides,
	oval,
	picture,
	randomFrom,
	shape,
	times,
} from "../kit/shapes";
import { dumbbell, ginseng } from "../kit/things";
import { level } from "../level";
import { inHand } from "../scene/acts";
import { itemScene } from "../scene/itemScene";
import { fingersOver } from "../scene/landing";
import { motto } from "../scene/motto";
import { person, stages } from "../scene/people";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";

export default level(Level4218, () => {
	const STAGES = 10;
	/** What keeps the old woman busy may be given to either of them. */
	const BOTH = ["nv", "popo"];
	/** Dark, dry strips: the cow on the bag says what of. */
	const JERKY = picture(
		"bag of beef jerky",
		120,
		130,
		() =>
			line("M34 66L22 14M58 64L56 8M84 66L98 18", "#4a1d12", 19) +
			line("M34 62L23 17M58 60L56 12M84 62L96 21", "#83371f", 11) +
			disc(27, 30, 3, "#e8573f") +
			disc(57, 24, 3, "#e8573f") +
			disc(92, 36, 3, "#e8573f") +
			shape("M12 52H108L102 126H18z", "#f2b940") +
			shape("M12 52H108L107 64H13z", "#d9472f") +
			hang(icon("cow-face", 56), 60, 95),
	);
	/** Both hands in the dough, which gives way a little. */
	const kneads = motion(1.8, { face: "tired" }, (share, _, length) => ({
		handL: [66, 70 + 5 * swing(share, length, 0.9)],
		handR: [62, 66 - 5 * swing(share, length, 0.9)],
		head: 4 * swing(share, length, 1.8),
		headUp: 3 * swing(share, length, 0.9) - 3,
		clings: true,
		free: { glance: "down", fixed: true },
	}));
	/** It lets itself be pulled, but it doesn't let go. */
	const sticky = picture(
		"dough that sticks to both hands",
		270,
		230,
		() =>
			fading(
				[
					[0, "#fff6e2"],
					[0.6, "#f6e2bd"],
					[1, "#e6cb9c"],
				],
				(fill) =>
					shape(
						"M22 14Q40 -4 56 16Q66 104 104 118Q135 128 166 118Q204 104 214 16Q230 -4 248 14Q240 120 268 230H2Q30 120 22 14z",
						fill,
					),
			) +
			line(
				"M40 40Q44 130 30 210M230 40Q226 130 240 210M92 140Q96 180 84 216M178 140Q174 180 186 216",
				"#d9b988",
				5,
			) +
			line("M60 30Q70 104 106 120", "#ffffff", 5),
	);
	/** With all her strength, and then it pulls back. */
	const stretches = motion(1.4, { face: "straining" }, (share, _, length) => ({
		handL: [94, 160],
		handR: [94, 160],
		head: 5,
		headUp: 6 + 3 * swing(share, length, 1.4),
		clings: true,
	}));
	/** A mountain of noodles that grows in height and width: bundles of them lie over each other, every way. */
	const noodles = (done: number) => {
		const random = randomFrom(4218);
		const [wide, high] = [90 + 20 * done, 28 + 10 * done];
		const count = 8 + 4 * done;
		return times(count, (i) => {
			const level = i / count;
			const half = (wide / 2) * Math.sqrt(1 - level ** 2);
			const length = Math.min(half * 2, 54 + random() * 50);
			const x = 345 - half + random() * (2 * half - length);
			const y = 262 - high * 0.9 * level;
			const bend = (random() < 0.7 ? -1 : 0.6) * (20 + random() * 16);
			const strands = (color: string, width: number) =>
				line(
					[0, 8, 16].map((up) => `M${x} ${y - up}q${length / 2} ${bend} ${length} 0`).join(""),
					color,
					width,
				);
			return strands("#cf9a45", 11) + strands(i % 2 ? "#ffe7a6" : "#fad98e", 6);
		});
	};
	/** Pulls one strand after the other out of it. */
	const pulls = motion(0.9, { face: "straining" }, (share, _, length) => ({
		handL: [40, 40 + 12 * swing(share, length, 0.9)],
		handR: [112 + 20 * swing(share, length, 0.9), 42],
		lean: 5 - 4 * swing(share, length, 0.9),
		head: 3,
		clings: true,
		free: { glance: "down", fixed: true },
	}));
	/** The dough shrinks on the left, the noodles grow on the right. The table's edge is at 266, and the dough doesn't care. */
	const dough = (done: number) =>
		picture(`dough ${done}`, 640, 350, () => {
			const left = 1 - done / STAGES;
			const [wide, high] = [80 + 370 * left, 44 + 146 * left];
			const [middle, foot] = [236 - 30 * (1 - left), 266];
			const x = (share: number) => Math.round(middle + (wide / 2) * share);
			const y = (share: number) => Math.round(foot - high * share);
			/** How far it hangs over the edge. */
			const hangs = (share: number) => Math.round(foot + 4 + 66 * share * left * left);
			// It slumps to one side, and over the edge.
			const outline = `M${x(-0.96)} ${hangs(0)}C${x(-1.1)} ${y(0.3)} ${x(-1.02)} ${y(0.78)} ${x(-0.74)} ${y(0.84)}C${x(-0.62)} ${y(0.87)} ${x(-0.56)} ${y(0.8)} ${x(-0.44)} ${y(0.8)}C${x(-0.3)} ${y(0.8)} ${x(-0.2)} ${y(0.97)} ${x(0.04)} ${y(0.95)}C${x(0.2)} ${y(0.94)} ${x(0.26)} ${y(0.78)} ${x(0.42)} ${y(0.74)}C${x(0.7)} ${y(0.7)} ${x(1.1)} ${y(0.4)} ${x(0.98)} ${hangs(0)}`;
			const hem = `C${x(0.94)} ${hangs(0.2)} ${x(0.6)} ${hangs(-0.06)} ${x(0.46)} ${hangs(0.3)}C${x(0.34)} ${hangs(0.7)} ${x(0.34)} ${hangs(1.1)} ${x(0.2)} ${hangs(1.1)}C${x(0.04)} ${hangs(1.1)} ${x(0.1)} ${hangs(0.5)} ${x(-0.04)} ${hangs(0.3)}C${x(-0.14)} ${hangs(0.16)} ${x(-0.2)} ${hangs(0.66)} ${x(-0.34)} ${hangs(0.62)}C${x(-0.46)} ${hangs(0.6)} ${x(-0.4)} ${hangs(0.1)} ${x(-0.58)} ${hangs(0.1)}C${x(-0.76)} ${hangs(0.1)} ${x(-0.9)} ${hangs(0.2)} ${x(-0.96)} ${hangs(0)}z`;
			const crease = `M${x(-0.86)} ${y(0.5)}C${x(-0.6)} ${y(0.34)} ${x(-0.3)} ${y(0.6)} ${x(-0.06)} ${y(0.46)}M${x(0.1)} ${y(0.2)}C${x(0.3)} ${y(0.34)} ${x(0.56)} ${y(0.36)} ${x(0.8)} ${y(0.18)}`;
			// Her arms go in there, and it closes round them.
			const dents = [-0.28, 0.46]
				.map((share) => {
					const [dx, dy] = [x(share), y(0.74)];
					return (
						shape(
							`M${dx - 46} ${dy + 6}Q${dx - 20} ${dy - 26} ${dx} ${dy - 8}Q${dx + 20} ${dy - 26} ${dx + 46} ${dy + 6}Q${dx} ${dy + 34} ${dx - 46} ${dy + 6}z`,
							"#fff1d6",
						) + line(`M${dx - 40} ${dy + 8}Q${dx} ${dy + 34} ${dx + 40} ${dy + 8}`, "#d9b988", 5)
					);
				})
				.join("");
			const lump =
				left > 0
					? fading(
							[
								[0, "#fff6e2"],
								[0.55, "#f6e2bd"],
								[1, "#dcbc8a"],
							],
							(fill) => shape(outline + hem, fill),
						) +
						line(crease, "#d9b988", 3 + 4 * left) +
						(left > 0.6 ? dents : "") +
						faint(
							0.85,
							oval(x(-0.74), y(0.7), wide * 0.07, high * 0.06, "#ffffff") +
								oval(x(0.02), y(0.82), wide * 0.08, high * 0.05, "#ffffff"),
						)
					: "";
			return lump + (done ? at(100, 4, noodles(done)) : "");
		});
	/** There are more than the worktop holds: they hang down before the drawers. */
	const overflow = picture("noodles over the edge", 316, 320, () =>
		[196, 262, 150, 288, 226, 276, 176, 236, 130]
			.map((low, i) => {
				const x = 36 + i * 31;
				const bend = i % 2 ? 15 : -15;
				const strand = `M${x} 6Q${x + bend} ${low * 0.35} ${x} ${low * 0.6}T${x} ${low}q${bend} 26 ${bend * 1.6} 4`;
				return line(strand, "#cf9a45", 17) + line(strand, i % 2 ? "#ffe7a6" : "#fad98e", 10);
			})
			.join(""),
	);
	const spinach = picture(
		"spinach tin",
		92,
		92,
		() =>
			box(18, 16, 56, 70, "#4fb66a", 8) +
			box(18, 34, 56, 30, "#ffffff") +
			shape("M46 38Q30 44 36 60Q54 62 56 44z", "#2f8a4a"),
	);
	/** The worktop reaches down to the floor. */
	const worktop = picture(
		"worktop with drawers",
		1100,
		600,
		() =>
			box(0, 20, 1100, 580, "#a8663c") +
			[-36, 202, 440, 678, 916]
				.map(
					(x) =>
						box(x, 46, 224, 130, "#bd7a4a", 8) +
						box(x + 82, 66, 60, 12, "#f0c98c", 6) +
						box(x, 194, 224, 420, "#bd7a4a", 8),
				)
				.join("") +
			faint(0.3, box(0, 22, 1100, 16, "#4a2412")) +
			box(0, 0, 1100, 26, "#e0a46c"),
	);
	/** A strong animal is on it: one feels it at once. */
	const energyDrink = picture(
		"can of energy drink",
		76,
		112,
		() =>
			shape("M14 4H62L70 16V98L62 108H14L6 98V16z", "#b9c4d0") +
			shape("M6 20H70V94H6z", "#2f6fd0") +
			shape("M6 58L70 34V94H6z", "#f0464d") +
			hang(icon("ox", 52), 38, 54) +
			line("M16 20V92", "#ffffff", 4) +
			line("M26 8H50", "#7d8b9c", 5),
	);
	const gripper = picture(
		"hand gripper",
		92,
		92,
		() =>
			line("M30 84L44 22Q52 6 60 22L74 84", "#5b6b82", 9) + line("M31 80L38 50M73 80L66 50", "#f0464d", 17),
	);
	/** Her bubble hides what is above her head. */
	const smoke = picture({ name: "smoke from both ears", flies: true }, 320, 210, () =>
		onBothSides(
			320,
			disc(38, 186, 17, "#6f7887") +
				disc(30, 142, 23, "#7f8896") +
				disc(36, 88, 28, "#8b94a3") +
				disc(52, 36, 34, "#98a1ae"),
		),
	);
	const onEnd = lowHat(
		108,
		picture("hair that stands on end", 230, 374, () =>
			[-74, 74, -56, 56, -38, 38, -20, 20, 0]
				.map((turn, i) =>
					at(
						115 + turn * 0.8,
						176 + Math.abs(turn) * 0.4,
						shape(`M-22 26L${i % 2 ? 4 : -3} -${i < 2 ? 28 : 38 + (i % 3) * 12}L22 26z`, "#3a2a2a") +
							shape(`M-11 10L${i % 2 ? 4 : -3} -${i < 2 ? 18 : 26 + (i % 3) * 12}L-2 10z`, "#6b4f4a"),
						1,
						turn * 0.7,
					),
				)
				.join(""),
		),
	);
	const poster = picture(
		{ name: "poster of a star", tells: true },
		92,
		110,
		() =>
			box(0, 0, 92, 110, "#f5b730", 8) +
			box(8, 8, 76, 94, "#ff9db8") +
			hang(portrait("man-white-hair", 72), 46, 58) +
			hang(icon("sparkles", 26), 74, 22),
	);
	const mask = picture(
		"eye mask",
		110,
		60,
		() =>
			shape("M4 20Q55 -8 106 20Q110 56 74 54Q58 52 55 40Q52 52 36 54Q0 56 4 20z", "#9a6be0") +
			line("M22 30q12 10 24 0M64 30q12 10 24 0", "#ffffff", 4),
	);

	/** Her elbows stay off the old woman's face. */
	const droops = posing({ handL: [72, 24], handR: [66, 30], head: 5 }, { face: "sad" });

	return {
		row: {
			configId: 4218,
			levelName: "婆婆的面团",
			title: "把大面团全拉成面条！给她加把劲",
			time: 180,
			tipType: "E",
		},
		card: { at: [40, 10], width: 740 },
		...itemScene(Level4218, {
			place: kitchen({ without: ["counter", "cupboards"], wall: "#9fd0d2" }),
			things: (acts) => {
				const daughter = nearer(
					person(
						"nv",
						"woman",
						{ clothes: "apron", top: "pink" },
						{ ...acts("nv"), idle: kneads, stretches, roumian: pulls, droops },
						{ juiced: { hat: onEnd } },
					)
						.at(-136, -262)
						.scaled(1.46)
						.holding(
							thing("sticky", sticky).at(9, 180).scaled(0.94, 1),
							thing("yan", smoke).at(0, 350).hidden(),
						),
					1.16,
				);
				return [
					motto("面子最大", "wood"),
					nearer(
						person(
							"popo",
							"old-woman",
							{ clothes: "robe", top: "purple" },
							{
								idle: posing(
									{ handL: [62, 40], handR: [66, 58], lean: 4, head: 6 },
									{ face: "sly", looks: "left" },
								),
								likai: walkOff({ length: 1 }),
								huilai: comeIn({ length: 1 }),
								idle4218_5: sleep({ look: { hat: pulledDown(inHand(mask), 100) } }),
							},
							{ serves: { holds: icon("cooked-rice", 120) } },
						)
							.at(258, -330)
							.scaled(1.32),
						1.16,
					),
					daughter,
					thing("", worktop).at(0, -465),
					thing("overflow", overflow).at(116, -326).hidden(),
					nearer(stages("mian", STAGES, dough).at(-20, -264).scaled(1.08), 1.12),
					// They dig into it.
					group("fingers", fingersOver(daughter)).hidden(),
				];
			},
			tray: {},
			items: {
				shu: {
					look: "open-book",
					plays: think,
					lands: { at: [-296, -174], size: 88, look: flat(icon("open-book", 88)) },
					hint: "书给她，照着揉",
					says: [
						["nv", "书上说：和面要用心。我的心快累没了。"],
						["popo", "光看不揉，面自己会跑？"],
					],
				},
				hongniu: {
					look: energyDrink,
					plays: drink,
					hint: "能量饮料给她，提提神",
					says: [
						["nv", "咕咚！头发都站起来了！"],
						["popo", "慢点揉，桌子是借的。"],
					],
				},
				baocai: {
					look: spinach,
					plays: eat,
					hint: "绿罐头给她，长肌肉",
					says: [
						["nv", "菠菜罐头！看，胳膊鼓了一圈！"],
						["popo", "鼓的是腮帮子。"],
					],
				},
				yanzhao: {
					look: mask,
					onto: BOTH,
					plays: greet,
					hint: "紫眼罩给婆婆，眯一会儿",
					says: "婆婆辛苦了，戴上眼罩眯一会儿。",
				},
				haibao: {
					look: poster,
					onto: BOTH,
					// On her side, or it would hide the old woman.
					plays: (held) =>
						posing(
							{ handL: [84, 176], handR: [72, 42], lean: -9, head: -8 },
							{ ...held, side: "left", face: "happy" },
						),
					hint: "粉色画像给婆婆，她的偶像",
					says: "婆婆！您的偶像在巷口买葱！",
				},
				yaling: {
					look: dumbbell(),
					plays: cheer,
					lands: { at: [262, -162], size: 70 },
					hint: "哑铃给她，热热身",
					says: [
						["nv", "一二，一二！热身完毕！"],
						["popo", "放下，那是我的门挡。"],
					],
				},
				shilijia: {
					look: gripper,
					plays: hit,
					lands: { at: [332, -146], size: 60 },
					hint: "红把握力器给她，练手",
					says: [
						["nv", "握力器！捏面就像捏耳朵。"],
						["popo", "谁的耳朵？"],
					],
				},
				renshen: {
					look: ginseng(),
					plays: eat,
					hint: "人参给她，大补",
					says: [
						["nv", "人参！才啃一口，耳朵冒烟了！"],
						["popo", "是锅在冒烟！关火！"],
					],
				},
				shouji: {
					look: "mobile-phone",
					onto: BOTH,
					plays: phone,
					hint: "手机给婆婆，有电话",
					says: "婆婆，电话！问您要不要免费鸡蛋！",
				},
				niurougan: {
					look: JERKY,
					plays: eat,
					hint: "牛肉干给她，练嘴劲",
					says: [
						["nv", "牛肉干，越嚼越有劲！"],
						["popo", "……给我也来一根。"],
					],
				},
			},
			voices: { nv: "woman", popo: "oldWoman" },
			lines: {
				1: ["popo", "进门第一关：把这团面，全拉成面条！"],
				2: ["nv", "这团面……比我还胖。"],
				8: ["nv", "快快快！趁现在！"],
				9: ["popo", "哎？我才眯了一下，面怎么瘦了？"],
				11: ["popo", "骗人！是张海报！……签名倒是真的。"],
				14: ["popo", "是卖面条机的。原来这玩意有机器？！"],
				15: ["popo", "过关！面条收好。"],
				25: ["popo", "其实……今晚吃米饭。"],
			},
		}),
	};
});
