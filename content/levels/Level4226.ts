import { Level4226 } from "../../game/subLevelCode4/Level4226";
import {
	adore,
	beHit,
	breathe,
	dance,
	give,
	keeping,
	kneel,
	phone,
	point,
	portrait,
	posing,
	push,
	shock,
	sulk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { corridor } from "../kit/places";
import { at, box, disc, line, markup, picture } from "../kit/shapes";
import { air, effect } from "../kit/sounds";
import { carpet, door, lamp, loudspeakerBox } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person, stages } from "../scene/people";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

export default level(Level4226, () => {
	const frame = { width: 240, height: 450 };
	const peephole = picture(
		"eye in the peephole",
		64,
		64,
		() => disc(32, 32, 32, "#33415c") + disc(32, 32, 25, "#ffe9b8") + at(11, 11, markup(icon("eye", 42))),
	);
	/** Her eye in the peephole, with more and more hearts round it; at last the door stands open. */
	const doorway = (found: number) =>
		found === 10
			? door({ ...frame, open: true })
			: picture(`door ${found}`, 240, 450, () =>
					[
						markup(door(frame)),
						at(88, 88, markup(peephole)),
						...Array.from({ length: found }, (_, i) =>
							at(20 + (i % 5) * 41, 190 + Math.floor(i / 5) * 52, markup(icon("pink-heart", 40))),
						),
					].join(""),
				);

	/** On his knees before the eye in the door, a hand on the wood. */
	const begs = keeping(kneel({ face: "worried" }), {
		handL: [12, 104],
		handR: [150, 206],
		lean: -8,
		free: { glance: "up right", fixed: true },
	});

	/** Their wedding: he in red, as his mother made it. */
	const photo = picture(
		{ name: "wedding photo", tells: true },
		92,
		92,
		() =>
			box(0, 4, 92, 84, "#d9a441", 8) +
			box(8, 12, 76, 68, "#fff4e0", 4) +
			box(14, 58, 30, 22, "#f0464d", 8) +
			box(48, 58, 30, 22, "#ffffff", 8) +
			at(10, 22, markup(portrait("man", 38))) +
			at(44, 22, markup(portrait("woman", 38))) +
			at(36, 14, markup(icon("red-heart", 20))),
	);

	/** She has sewn more of them than there was left. */
	const patched = picture(
		"patched shorts",
		92,
		92,
		() =>
			markup(icon("briefs", 92)) +
			at(
				46,
				44,
				box(-19, -15, 38, 28, "#f0a33c", 3) +
					line("M-19 -8h-5M-19 4h-5M19 -8h5M19 4h5M-9 -15v-5M7 -15v-5M-9 13v5M7 13v5", "#5a3420", 3.4),
				1,
				-9,
			),
	);

	return {
		row: {
			configId: 4226,
			levelName: "老婆，开门！",
			title: "回家晚了一小时！她要什么，就拿什么",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4226, {
			place: corridor({ only: [], time: "night", ownLamp: true }),
			things: (acts) => [
				thing("", lamp({ style: "hanging", height: 170, on: true })).at(-250, 456),
				thing("", carpet({ width: 270, height: 56, color: "#8fae7a", trim: "#d7e3b8", round: false })).at(
					150,
					-176,
				),
				nearer(stages("men", 10, doorway).at(150, -118).scaled(1.42)),
				// The last picture is about it, too.
				nearer(thing("eye", peephole).at(150, 351).scaled(1.42).hidden(), 1.2, -118),
				nearer(
					person(
						"nv",
						"woman",
						{ clothes: "apron", top: "pink" },
						{ idle: sulk(), "4226_12": adore({ thing: icon("roasted-sweet-potato", 120) }) },
					)
						.at(150, -140)
						.scaled(1.26)
						.hidden(),
				),
				nearer(
					person(
						"nan",
						"man",
						{ clothes: "suit", top: "grey" },
						{
							...acts("nan"),
							later: breathe(),
							idle: begs,
							"4226_12": give({ thing: icon("roasted-sweet-potato", 80) }),
							"4226_13": shock(),
						},
						{ tuoxie: { shoes: "sky" } },
					)
						.at(-165, -262)
						.scaled(1.3),
				),
			],
			tray: { columns: 5 },
			speaker: "nan",
			onto: ["nan", "men"],
			items: {
				yaoshi: { look: "old-key", plays: push(), hint: "钥匙给男人，先自己开门", says: "钥匙……转不动？" },
				shouji: {
					look: "mobile-phone",
					plays: phone,
					hint: "手机给男人，打给老婆",
					says: "喂，老婆，是我呀！",
				},
				shenfz: {
					look: "identification-card",
					plays: point(),
					hint: "身份证给男人，证明是他",
					says: "你看，名字、生日、住址，都对！",
				},
				gou: {
					look: "dog",
					lands: { at: [6, -176], size: 200 },
					plays: posing(
						{ handL: [92, 196], handR: [96, 188], lean: 5, head: 4 },
						{ face: "shocked", thing: null },
					),
					hint: "小狗给男人，它认得人",
					says: "旺财，闻闻！……别舔，别舔！",
				},
				yinxiang: {
					look: loudspeakerBox(),
					lands: { at: [158, -212], size: 104 },
					plays: dance({ thing: null }),
					hint: "音箱给男人，伴个奏",
				},
				zhaopian: {
					look: photo,
					plays: adore(),
					hint: "结婚照给男人，给她看看",
					says: "看！红西装，是我妈做的！",
				},
				tuoxie: {
					look: "thong-sandal",
					plays: sulk({ thing: null }),
					hint: "拖鞋给男人，地刚拖过",
					says: "换好鞋了！脚也洗过，上个月洗的。",
				},
				mifeng: {
					look: "honeybee",
					lands: { at: [-41, 297], size: 44, turned: -45, on: "nan", part: "face", look: "adhesive-bandage" },
					plays: beHit({ thing: null, side: "left" }),
					hint: "蜜蜂给男人，嘴要变甜",
					says: "老婆你最美——哎哟！它蜇我嘴！",
				},
				neiyi: {
					look: patched,
					plays: shock({ face: "shy" }),
					hint: "打补丁的短裤给男人，她缝的",
					says: "这条！你缝的补丁，比裤子还大！",
				},
				hongshu: {
					look: "roasted-sweet-potato",
					plays: give,
					hint: "烤红薯给男人，答应她的",
					says: "烤红薯！排了一小时队，才晚的！",
				},
			},
			voices: { nan: "man", men: "woman", nv: "woman" },
			lines: {
				1: ["nan", "老婆，开门！我就晚了一小时……"],
				2: ["men", "没手吗？自己开。"],
				3: ["men", "锁换了。晚回家，也不先说一声？"],
				4: ["men", "你谁呀？谁能证明你是你？"],
				5: ["men", "照片太丑，不像。家里有谁认得你？"],
				6: ["men", "它见谁都舔！我老公会唱歌，你会吗？"],
				7: ["men", "跑调跑成这样，有点像。结婚那天我俩啥样？"],
				8: ["men", "……胖了。地可是刚拖的！"],
				9: ["men", "你的嘴，怎么没以前甜了？"],
				10: ["men", "肿得更不像了！我给他缝过一样东西……"],
				11: ["men", "是你！那……答应我的，热乎的那个呢？"],
				12: ["nv", "好香！谢谢老公！"],
				13: ["nan", "……门怎么又关了？！"],
				14: effect("click", "4226_key"),
				15: effect("phone", "4226_phone"),
				16: effect("ding", "4226_card"),
				17: air("4226_song", "jasmine", "strings"),
				18: effect("steps", "4226_slippers"),
				19: effect("whoosh", "4226_bee"),
				20: effect("magic", "4226_smell"),
				21: effect("door", "4226_shut"),
				42: ["nan", "这是给你留的！我一口都没舍得吃！"],
				41: ["men", "我没要这个！听清楚再拿。"],
			},
		}),
	};
});
