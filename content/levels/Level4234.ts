/*
 * Describes a river level: a woman has lost her phone in the water, and a bearded man standing in
 * it has to be won over with gifts before he brings it up. The callback builds its own pictures
 * and poses first, then returns a table row together with what itemScene makes of the place,
 * things, items, voices and lines. Strings tie the parts together: a person's name serves again as
 * speaker, as drop target, in voices and at the head of spoken lines, so renaming one means
 * changing it in all of these.
 */
import { Level4234 } from "../../game/subLevelCode4/Level4234";
import {
	adore,
	beHit,
	cheer,
	cry,
	eat,
	laugh,
	phone,
	posing,
	pull,
	rage,
	shock,
	swim,
	talk,
	think,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { fading } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { river } from "../kit/places";
import { at, box, disc, hang, line, picture, resized, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { fence, rock, towel } from "../kit/things";
import { vine } from "../kit/things/vine";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

/**
 * Some consts below are used at once, so their order counts: FINDS has to stand above reports, and
 * flowing above the two waters that call it.
 */
export default level(Level4234, () => {
	// Later strings are painted over earlier ones. Grip and tank come first, so the barrel hides
	// their upper ends, and the yellow disc covers the barrel's front end at x = 98. A disc of
	// radius 12 on one of radius 20 leaves a ring 8 wide.
	const bubbleGun = picture("bubble gun", 130, 120, () =>
		[
			shape("M22 66H50L44 114H16z", "#d94f88"),
			line("M54 74Q68 92 50 94", "#8f2f5a", 6),
			box(66, 76, 24, 32, "#8fd8f7", 7) + box(66, 90, 24, 18, "#4fb4e6", 7),
			box(10, 44, 88, 36, "#ff7eb0", 14) + box(22, 51, 48, 7, "#ffc0d8", 3),
			disc(100, 62, 20, "#ffd04a") + disc(100, 62, 12, "#c9f0ff"),
			hang(icon("bubbles", 58), 98, 28),
		].join(""),
	);
	/** What he brings up instead of the telephone, one dive after the other; sometimes nothing. */
	const FINDS: readonly (IconName | null)[] = [
		null,
		"mans-shoe",
		"herb",
		"hiking-boot",
		"bicycle",
		"alarm-clock",
		"envelope",
		"tropical-fish",
		null,
	];
	const reports = Object.fromEntries(
		FINDS.map((what, i) => [`report${i + 1}`, what ? talk({ thing: icon(what, 120) }) : think()]),
	);

	/** It still rings. */
	const sinking = picture(
		"telephone on its way down",
		130,
		190,
		() =>
			at(64, 100, hang(icon("mobile-phone", 110), 0, 0), 1, 24) +
			line("M20 62q-12 18 -2 38M4 50q-18 30 -2 62M104 40q14 12 14 32M116 22q22 20 20 52", "#ffffff", 6),
	);
	/** Its upper edge swells, and light lies on it here and there. */
	const flowing = (name: string, high: number, from: number, clear: number) =>
		picture(name, 900, high, () => {
			// Each piece is a hump 64 wide and, through the smooth t command, its mirrored dip of
			// 64; the control point lies 13, 16 or 19 up in turn. Eight pieces make 1024, so a
			// crest that starts at -40 ends at 984, past the right edge at 900. Seven would stop
			// at 896 even when starting from 0.
			const crest = times(8, (i) => `q32 ${-13 - (i % 3) * 3} 64 0t64 0`);
			return (
				fading(
					[
						[0, "#8fd0ec", clear],
						[0.22, "#5fb4e0", 0.5 + clear / 2],
						[0.5, "#3f97cf", 1],
						[1, "#2f7fb8", 1],
					],
					(fill) => shape(`M${from} 20${crest}V${high}H0z`, fill),
				) +
				line(`M${from} 20${crest}`, "#f2fbff", 5) +
				line(
					times(9, (i) => `M${50 + ((i * 211) % 760)} ${52 + ((i * 47) % 130)}q22 -9 44 0`),
					"#c9ebfa",
					5,
				)
			);
		});
	// With 0.72 for clear, the second colour stop gets 0.5 + 0.36 = 0.86, halfway between the
	// surface and the full 1 further down. The crest here starts at 0 and that of the shallows at
	// -40, so the two don't run in step.
	const water = flowing("river water", 700, 0, 0.72);
	/** It washes round the foot of the rock. */
	const shallows = flowing("water before the rock", 400, -40, 0.85);

	// Gifts meant for the man have plain text in says, as he is the speaker. The swimming ring
	// goes onto the woman instead, so it names her in a pair. Spoken lines and sound effects share
	// one numbering, and a number can stand there only once.
	return {
		row: {
			configId: 4234,
			levelName: "河神捞手机",
			title: "手机掉河里了！哄河神开心，请他捞上来",
			time: 200,
			tipType: "E",
		},
		...itemScene(Level4234, {
			place: river({ seed: 6, only: [] }),
			// Order is depth: what is listed later stands in front. The man comes before the
			// water, which therefore covers his lower part, and the sinking phone lies between the
			// two. In both people acts is spread first, so an entry written after it wins over one
			// of the same name.
			things: (acts) => [
				banner("禁止乱丢", 0, 680, "#7a4fa8"),
				nearer(
					person(
						"nan",
						"man-beard",
						{ clothes: "robe", top: "teal", trim: "gold", skin: "blue", hat: icon("lotus", 120) },
						{
							...acts("nan"),
							...reports,
							idle: posing(
								{ handL: [18, 100], handR: [18, 88], lean: 3, head: 2 },
								{ face: "cross", watches: "right" },
							),
							finds: posing(
								{ handL: [60, 70], handR: [96, 172], lean: 3 },
								{ face: "happy", thing: icon("mobile-phone", 130), side: "left" },
							),
							talks: phone({ side: "left" }),
						},
					)
						.at(-190, -320)
						.scaled(1.24),
					1.1,
				),
				thing("", rock({ width: 210, height: 96 })).at(-352, -158),
				thing("sinks", sinking).at(14, -172),
				thing("", water).at(0, -530),
				thing("", rock({ width: 300, height: 120 })).at(226, -270),
				thing("", shallows).at(0, -500),
				nearer(
					person(
						"nv",
						"woman-red-hair",
						{ clothes: "frock", top: "yellow" },
						{
							...acts("nv"),
							idle: cry(),
							idle1: posing(
								{ handL: [112, 196], handR: [92, 52], lean: 10 },
								{ face: "worried", watches: "down left" },
							),
							"4234_14": shock(),
						},
					)
						.at(236, -235)
						.scaled(1.14),
					1.06,
				),
			],
			tray: { columns: 6 },
			speaker: "nan",
			items: {
				muyulu: {
					look: "lotion-bottle",
					lands: { at: [-335, -195], size: 80 },
					plays: cheer,
					hint: "沐浴露给河神，搓出泡泡",
					says: "沐浴露！一千年了，头一回洗澡！",
				},
				paopaoqiang: {
					look: bubbleGun,
					lands: { at: [-330, 120], size: 100, look: "bubbles" },
					plays: laugh(),
					hint: "泡泡枪给河神，他也想玩",
					says: "泡泡！鱼吐的没这么大！",
				},
				shuiqiang: {
					look: "water-pistol",
					lands: { at: [335, -224], size: 72 },
					plays: beHit(),
					hint: "水枪给河神，打水仗",
					says: "敢滋河神？！……再来一次！",
				},
				tong: {
					look: "bucket",
					lands: { at: [-25, -205], size: 92 },
					plays: rage(),
					hint: "水桶给河神，舀一舀水",
					says: "别舀了！那是我家客厅！",
				},
				tengman: {
					look: vine,
					lands: { at: [64, -222], size: 56 },
					plays: pull(),
					hint: "绿藤给河神，拉他一把",
					says: "拉我一把……是你瘦，还是我胖？",
				},
				youmaojin: {
					look: resized(towel("#ff9db8", "#ffffff"), 0.14),
					lands: { at: [-262, -216], size: 84, look: flat(resized(towel("#ff9db8", "#ffffff"), 0.14), 82) },
					plays: adore(),
					hint: "毛巾给河神，搓搓背",
					says: "左边一点……对……你刚才丢的是什么来着？",
				},
				niao: {
					look: "duck",
					lands: { at: [-160, -224], size: 90 },
					plays: talk(),
					hint: "鸭子给河神，它会潜水",
					says: "我让它去找……它只找小鱼。",
				},
				pingguo: {
					look: "red-apple",
					plays: eat,
					hint: "苹果给河神，来点甜的",
					says: "真甜！水里的东西都没放糖。",
				},
				yun: {
					look: "cloud-with-rain",
					lands: { at: [22, 430], size: 150 },
					plays: shock,
					hint: "下雨的云给河神，淋一淋",
					says: "下雨了！快躲到……哦，我就住水里。",
				},
				langan: {
					look: fence({ style: "rail", width: 130, height: 90 }),
					lands: { at: [44, -200], size: 130 },
					plays: cheer,
					hint: "栏杆给河神，靠着歇会儿",
					says: "有栏杆靠？泡了一千年，腰都软了。",
				},
				youyongquan: {
					look: "ring-buoy",
					onto: "nv",
					plays: swim(),
					says: [["nv", "不等了，套上游泳圈，我自己下去！"]],
				},
			},
			voices: { nan: "oldMan", nv: "woman" },
			lines: {
				1: ["nv", "我的手机！河神——救命——！"],
				2: ["nan", "你掉的是金鞋，还是银拖鞋？"],
				31: ["nan", "没找着。再给点好处？"],
				32: ["nan", "捞到一只鞋。不是你的？那再来点！"],
				33: ["nan", "水草说没看见。得再哄哄我。"],
				34: ["nan", "又一只鞋！一左一右，就是不成双。"],
				35: ["nan", "谁往河里扔自行车？我先骑两天。"],
				36: ["nan", "听见响声了！……是个闹钟。"],
				37: ["nan", "捞到一封信，催我交水费的。"],
				38: ["nan", "这条鱼说，有人在水底唱歌。"],
				39: ["nan", "真的在响！……等我擦干手。再送一样？"],
				15: ["nan", "客人漂走了……鞋还要不要？"],
				16: ["nan", "找到了！你妈来了三十个电话，我都接了。"],
				41: ["nan", "我是河神，要什么游泳圈！"],
				40: ["nan", "喂，妈！……她在哭，一会儿打给您。"],
				24: ["nv", "给我？那我可自己跳下去找了！……水好急。"],
				23: effect("phone", "4234_phone"),
				17: effect("splash", "4234_dive"),
				18: effect("bubble", "4234_bubbles"),
				19: effect("spray", "4234_pistol"),
				20: effect("spring", "4234_rope"),
				21: effect("steps", "4234_ladder"),
				22: effect("rain", "4234_rain"),
			},
		}),
	};
});
