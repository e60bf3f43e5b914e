import { Level4189 } from "../../game/subLevelCode4/Level4189";
import { byHandle } from "../kit/byHandle";
import {
	adore,
	cheer,
	doll,
	FOLDED_ARMS,
	greet,
	inStance,
	motion,
	nod,
	pictureOf,
	posing,
	shock,
	sneak,
	sulk,
	swing,
	think,
} from "../kit/figures";
import { portrait } from "../kit/figures/portrait";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, cutTo, disc, drawing, faint, line, markup, picture, shape, times } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { door, sofa, table } from "../kit/things";
import { crumpledPaper } from "../kit/things/crumpled";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { higher, nearer } from "../scene/tall";
import { area, group, thing } from "../scene/thing";

export default level(Level4189, () => {
	const finger = picture(
		"finger on his lips",
		34,
		150,
		() => box(9, 34, 16, 46, "#eeb48e", 8) + box(12, 37, 6, 30, "#f9cfae", 3),
	);
	/** He keeps them behind his back. */
	const flowers = byHandle(icon("bouquet", 146), 0.36, 0.36);
	/** A finger before his mouth, and an eye on the door. */
	const hushes = motion(
		2.6,
		{ face: "sly", thing: finger, look: { holds: flowers, holdsIn: "left" } },
		(share, _, length) => ({
			handL: [38, 66, "behind"],
			swing: 0,
			handR: [-14, 150],
			lean: 10 + 2 * swing(share, length, 2.6),
			head: -4,
			legL: -18,
			legR: 8,
			free: { glance: "right", fixed: true },
			thingSide: "right",
		}),
	);
	/** He starts back from the door, so that her face is seen as well. */
	const startled = posing(
		{ handL: [104, 176], handR: [30, 150], lean: 12, head: 4, legL: -14, legR: 6 },
		{ face: "shocked", watches: "right" },
	);
	/** He has swept the floor, and wants to be seen after all. */
	const proud = posing({ ...FOLDED_ARMS, lean: 6, head: 5 }, { face: "content", talks: true, thing: null });
	/** Who takes what is hung up: he, or the place where it is to hang. */
	const HUNG = ["nan", "wall", "zhuo", "shafa"];
	/** She isn't far. */
	const peeper = pictureOf(
		"girl at the door",
		inStance(doll("girl", { clothes: "frock", top: "yellow", build: "small", face: "sly", shadow: false }), {
			lean: 9,
			head: 8,
			handL: [26, 152],
		}),
	);
	/** The frame hides half of her. */
	const shadow = toned(
		drawing("girl behind the frame", 190, 504, () => at(-8, 0, cutTo(0, 0, 176, 450, markup(peeper)), 1.12)),
		"#5a2f26",
		0.16,
	);
	/** Paper streamers, as they come out of a party popper: over a third of the room. */
	const streamers = picture(
		"streamers",
		250,
		210,
		() =>
			line("M0 3H250", "#b5713f", 5) +
			["#f0464d", "#ffcb6b", "#5bb4ec", "#7ed09a", "#c58be8"]
				.map((color, i) => {
					const [x, turns] = [24 + i * 50, 3 + ((i * 2) % 3)];
					const curl = times(turns, (n) => `${n ? "" : "M"}${n ? "" : `${x} 0`}q${n % 2 ? -34 : 34} 17 0 34`);
					return line(curl, color, 11) + disc(x + 22, 60 + ((i * 47) % 110), 7, color);
				})
				.join(""),
	);
	/** Where the table's top is, to which they are tied. */
	const TABLE = -190;
	const balloon = (color: string, high: number) =>
		picture(
			{ name: `balloon ${color} ${high}`, flies: true },
			110,
			high,
			() =>
				line(`M55 130Q35 230 55 ${high}`, "#8a7a70", 3) +
				shape("M55 0C90 0 108 30 106 62C104 98 74 122 55 128C36 122 6 98 4 62C2 30 20 0 55 0z", color) +
				disc(36, 40, 11, "#ffffff"),
		);
	const BALLOONS = [
		["#f0464d", -315, 270],
		["#e23b6b", -250, 315],
		["#f0464d", -185, 265],
	] as const;
	const garland = picture(
		"garland",
		700,
		170,
		() =>
			line("M6 16Q350 190 694 16", "#8a5a44", 5) +
			times(11, (i) => {
				const along = (i + 0.5) / 11;
				const [x, y] = [6 + 688 * along, 16 + 348 * along * (1 - along)].map(Math.round);
				const turn = Math.round(29 * (1 - 2 * along));
				return at(
					x,
					y,
					shape("M-24 0H24L0 52z", ["#f0464d", "#ffcb6b", "#5bb4ec", "#7ed09a"][i % 4]),
					1,
					turn,
				);
			}) +
			disc(6, 16, 8, "#fff1d0") +
			disc(694, 16, 8, "#fff1d0"),
	);
	/** The corridor behind the door is bright, and shines on the floor. */
	const corridor = picture(
		{ name: "light from the corridor", shines: null, flies: true },
		420,
		640,
		() =>
			fading(
				[
					[0, "#ffe9a8"],
					[1, "#ffc765"],
				],
				(fill) => box(262, 8, 168, 456, fill),
			) + faint(0.34, shape("M262 464H430L330 640H0z", "#ffe3a0")),
	);
	/** How it looks where a father has been alone for a day. */
	const mess = picture(
		"mess on the floor",
		170,
		110,
		() => at(0, 8, markup(crumpledPaper), 0.86) + at(52, 26, markup(icon("banana", 84))),
	);
	/** One over the other, across the arm of the sofa. */
	const socks = picture(
		"socks over the sofa's arm",
		92,
		112,
		() =>
			faint(0.2, shape("M14 10Q46 0 84 12V70Q84 84 70 82L58 108Q44 116 34 104L14 66z", "#1c2a52")) +
			shape("M44 6Q62 0 80 8L78 62Q80 88 60 100Q46 106 42 94Q42 84 50 76z", "#e8a63c") +
			line("M46 18L79 20M47 34L79 36M49 50L78 52", "#fff1cf", 7) +
			shape("M8 8Q26 0 44 6L42 56Q46 76 30 92Q14 102 8 90Q6 82 12 70z", "#f2b84e") +
			line("M10 20L42 19M10 36L42 35M11 52L42 51", "#fff8e6", 7),
	);
	const babyPicture = picture(
		"picture of a baby",
		120,
		120,
		() =>
			box(0, 0, 120, 120, "#a8703f", 8) +
			box(10, 10, 100, 100, "#fff6dc") +
			at(18, 18, markup(portrait("baby", 84))) +
			[
				[38, 80, 8],
				[48, 90, 6],
				[82, 82, 8],
				[71, 92, 5],
				[84, 60, 5],
			]
				.map(([x, y, r]) => disc(x, y + 1, r + 1, "#c98a3a") + disc(x, y, r, "#ffe08a"))
				.join(""),
	);

	/** She has drawn him, with a crown: he still owes her a party. */
	const scribble = picture(
		"daddy, drawn by his daughter",
		300,
		220,
		() =>
			box(0, 0, 300, 220, "#fffdf4", 6) +
			disc(258, 40, 20, "#ffcf4a") +
			line("M258 8v-2M290 40h4M236 62l-5 5M280 62l5 5", "#ffcf4a", 6) +
			line("M10 200q70 -14 140 0t140 -4", "#6cbf5f", 9) +
			line(
				"M92 88a34 34 0 1 0 1 0M92 158v34M92 164l-40 -18M92 164l44 2M92 190l-18 18M92 190l18 18",
				"#3f7fd0",
				6,
			) +
			line("M66 88l-4 -30l18 14l13 -20l13 20l18 -14l-4 30", "#f0a020", 6) +
			line("M80 116v4M104 116v4M76 132q16 12 32 0M68 138q24 34 48 0", "#4a3a34", 5) +
			line("M186 128a24 24 0 1 0 1 0M186 176l-22 26h44zM186 180l-48 -12M186 180l26 -14", "#e8608c", 6) +
			line("M178 146v3M194 146v3M176 158q10 10 20 0", "#4a3a34", 4),
	);

	return {
		row: {
			configId: 4189,
			levelName: "生日惊喜",
			title: "偷偷给女儿布置生日惊喜！\n她一来看，就赶紧停手",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4189, {
			place: livingRoom({ only: [], wall: "#e7b9a0", time: "dusk" }),
			things: (acts) => [
				higher(thing("", scribble).at(-268, 196).scaled(0.64).turned(-4).inSight(), 70),
				higher(thing("", garland).at(0, 460), 70),
				thing("shafa", sofa({ width: 360, height: 190, cushion: "#7fa3ee" })).at(-190, -75),
				[-250, 0, 250].map((x, i) =>
					thing(`caidai${i + 1}`, streamers)
						.at(x, 440)
						.hidden(),
				),
				BALLOONS.map(([color, x, top], i) =>
					thing(`qiqiu${i + 1}`, balloon(color, top - TABLE))
						.at(x, (top + TABLE) / 2)
						.hidden(),
				),
				thing("", door({ width: 250, height: 480, color: "#b98a5e", open: true })).at(238, 70),
				group("zang", thing("laji", mess).at(236, -250), thing("wazi", socks).at(-326, -62)),
				thing("", unlit(corridor)).at(129, -10),
				thing("shadow", shadow).at(250, 80).inSight(),
				thing("steps", icon("footprints", 120)).at(240, 40).hidden(),
				nearer(
					person(
						"watcher",
						"girl",
						{ clothes: "frock", top: "yellow", build: "small" },
						{ idle: think(), sees: shock() },
					)
						.at(240, -165)
						.scaled(1.2)
						.hidden(),
				),
				nearer(
					person(
						"nv",
						"girl",
						{ clothes: "frock", top: "yellow", build: "small" },
						{ idle: cheer(), "4189_13": sulk() },
					)
						.at(215, -305)
						.scaled(1.35)
						.hidden(),
				),
				nearer(
					person(
						"nan",
						"man-beard",
						{ clothes: "tshirt", top: "green" },
						{ ...acts("nan"), idle: hushes, "4189_14": shock(), caught: startled },
						{
							zyifu: { clothes: "suit", top: "navy" },
							crown: { hat: icon("crown", 110) },
							tuoxie: { shoes: "sky" },
						},
					)
						.at(-34, -300)
						.scaled(1.38),
					1.06,
				),
				thing("zhuo", table({ width: 230, height: 110 })).at(-255, -240),
				area("wall", 0, 460, 740, 660),
				thing("dangao", icon("birthday-cake", 130)).at(-255, -135).hidden(),
			],
			tray: { columns: 7, cell: 94 },
			speaker: "nan",
			items: {
				balloon1: {
					look: "balloon",
					onto: HUNG,
					hint: "三个气球，趁她不在时挂",
					says: "气球挂好了！谁也别笑，一笑它就“砰”。",
				},
				balloon2: { look: "balloon", onto: HUNG },
				balloon3: { look: "balloon", onto: HUNG },
				popper1: {
					look: "party-popper",
					onto: HUNG,
					hint: "三个彩带筒，放高一点",
					says: "彩带就位。上次喷的是我自己。",
				},
				popper2: { look: "party-popper", onto: HUNG },
				popper3: { look: "party-popper", onto: HUNG },
				xiezhen: {
					look: babyPicture,
					onto: HUNG,
					lands: { at: [240, 375], size: 120 },
					plays: adore({ thing: null }),
					hint: "她小时候的照片，别让她先看见",
					says: "她一岁时的照片！脸上全是粥。",
				},
				clear: {
					look: "broom",
					onto: ["nan", "laji", "wazi"],
					lands: { at: [296, -196], size: 150, turned: 36 },
					plays: proud,
					hint: "地上先扫一扫",
					says: "扫完了！她要是看见，会以为我病了。",
				},
				zyifu: {
					look: "necktie",
					plays: nod,
					hint: "穿得正式一点",
					says: "西装！上次穿还是结婚。扣子呢？飞了。",
				},
				tuoxie: {
					look: "thong-sandal",
					plays: sneak({ thing: null }),
					hint: "走路别出声",
					says: "换拖鞋，啪嗒……啪嗒……更响了。",
				},
				gift: {
					look: "wrapped-gift",
					onto: ["nan", "zhuo", "shafa"],
					lands: { at: [-255, -255], size: 84 },
					plays: sneak(),
					hint: "礼物，千万藏好",
					says: "礼物藏在桌子底下，谁也看不见！",
				},
				crown: { look: "crown", plays: adore, hint: "今天要有个国王", says: "皇冠先借我戴戴，就一会儿。" },
				shouji: {
					look: "camera",
					plays: greet,
					hint: "皇冠和蛋糕都有了，再拍照",
					says: "自拍一张！闪光灯……嘘！",
				},
				cake: {
					look: "birthday-cake",
					onto: ["nan", "zhuo"],
					plays: cheer({ thing: null }),
					hint: "最香的那样，趁她不在时端上来",
					says: "蛋糕！我一口都没偷吃……闻闻不算。",
				},
			},
			voices: { nan: "man", watcher: "girl", nv: "girl" },
			lines: {
				1: ["nan", "嘘……她隔一会儿就来看一眼。"],
				2: ["watcher", "爸爸！那是什么？！我看见了！"],
				13: ["nv", "爸爸，一直装没看见，好累啊！"],
				14: ["nan", "皇冠还没好，拍什么？"],
				20: ["nan", "蛋糕还没好，拍什么？"],
				15: ["nan", "那……你再装一次惊喜？"],
				21: ["nan", "嘘……等她走了再说！"],
			},
		}),
	};
});
