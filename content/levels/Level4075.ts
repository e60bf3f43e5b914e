/*
 * Builds a living room where a woman on a chair tries to drive out a goose with whatever lies
 * around. Most things have two looks or a second movement, prepared here as pairs of pictures, and
 * the items say which gesture or target belongs to each. An item without a target of its own goes
 * to the woman, through the scene-wide `onto`, and a speech given as a plain string belongs to the
 * goose, through `speaker`. Speeches by her, or by both in turn, are therefore written as pairs of
 * name and text.
 */
import { Level4075 } from "../../game/subLevelCode4/Level4075";
import { combined } from "../kit/combined";
import { breathe, dance, phone, posing, shake, shiver, shock, sulk, sweat, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { box, disc, line, markup, oval, picture, repainted, shape } from "../kit/shapes";
import {
	chair,
	cupboard,
	curtain,
	door,
	mirror,
	sofa,
	table,
	television,
	wallClock,
	wardrobe,
	windowFrame,
} from "../kit/things";
import { turned } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, moving, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";

/**
 * The callback prepares the pictures that are used more than once or in two states; the rest are
 * made on the spot in the list of things.
 */
export default level(Level4075, () => {
	/** The goose of the icons is a wild one. */
	const FEATHERS: Readonly<Record<string, string>> = {
		"#a56953": "#ffffff",
		"#7e4a39": "#d5dcec",
		"#ffce7c": "#fffaf0",
		"#e9a95c": "#e4e4ec",
		"#6d4534": "#dfe4ea",
		"#9c6450": "#b9c2d6",
	};
	// Takes the icon's markup and swaps its browns for whites and greys, for instance #a56953 for
	// #ffffff. The keys of the table have to be the very colours in the icon. The size is a
	// parameter because the same bird appears at 350 in the room, at 90 in the mirror, and at 88
	// and 76 beyond the window.
	const goose = (size: number) =>
		picture("white goose", size, size, () => repainted(markup(icon("goose", size)), FEATHERS));
	/** Its neck stretched out, its beak open, its wings up: it looks twice as large. */
	const hissing = picture(
		"hissing goose",
		350,
		350,
		() =>
			// The far wing.
			shape(
				"M214 196Q196 110 236 30Q252 44 254 66Q270 54 280 62Q276 84 272 98Q288 92 298 102Q284 170 236 212z",
				"#c9d2de",
			) +
			line("M196 268V326M238 264V326", "#e8802c", 13) +
			shape(
				"M202 318L160 334Q158 342 166 344H212L208 322zM244 318L202 334Q200 342 208 344H254L250 322z",
				"#f5963c",
			) +
			// Tail, body, and the neck that comes low towards her.
			shape("M268 186L344 158Q346 186 322 204L340 212Q316 240 270 236z", "#dfe5ee") +
			shape("M120 190Q150 158 214 164Q296 172 300 214Q298 276 220 282Q138 284 118 238z", "#ffffff") +
			shape("M300 214Q298 276 220 282Q160 284 132 260Q230 268 300 214z", "#cfd8e4") +
			line("M150 216Q104 216 106 172T70 118", "#ffffff", 48) +
			line("M164 240Q92 238 86 186", "#d5dde8", 10) +
			oval(68, 112, 38, 30, "#ffffff") +
			// The near wing, feather by feather.
			shape(
				"M170 214Q150 130 176 44Q196 54 200 80Q216 62 230 70Q232 96 228 112Q246 100 258 110Q258 134 250 146Q268 140 278 152Q262 214 214 232Q184 236 170 214z",
				"#f4f7fb",
			) +
			line("M200 84Q192 132 200 176M228 114Q216 150 220 188M250 148Q238 170 236 198", "#b9c5d4", 6) +
			// It hisses.
			shape("M44 92L-2 84Q-4 98 12 106L42 112z", "#f5963c") +
			shape("M42 112L12 106L16 128L46 130z", "#8a2c2c") +
			shape("M22 118Q34 110 46 118L44 128H22z", "#f07a7a") +
			shape("M46 128L14 126Q2 136 8 146Q30 148 56 136z", "#e0762a") +
			disc(66, 102, 8, "#2b2430") +
			disc(63, 99, 2.6, "#ffffff") +
			line("M50 86L80 96", "#5b5566", 7),
	);
	/** A pot, upside down. */
	const lid = picture(
		"pot as a helmet",
		210,
		120,
		() =>
			line("M34 84H8V60H34M176 84H202V60H176", "#3a3340", 9) +
			shape("M30 110L42 22Q44 8 60 8H150Q166 8 168 22L180 110z", "#8a95a3") +
			shape("M52 100L62 24H84L78 100z", "#b5becb") +
			box(20, 98, 170, 16, "#6d7786", 8),
	);
	// Two soles with a half width of 32 around x 34 and 96 reach from 2 to 128, just inside the
	// width of 130. The picture is used twice, on the floor under the chair and, hidden at first,
	// on the goose's feet, so both places show the same pair.
	const slippers = picture("slippers", 130, 46, () =>
		[34, 96].map((x) => oval(x, 28, 32, 16, "#ff8fb0") + oval(x + 8, 20, 22, 14, "#f0567f")).join(""),
	);
	// The same oval is drawn twice, 8 apart, and the darker one below becomes the side of the
	// machine. It ends at 38 + 22 = 60, exactly the height of the picture, so a thicker body needs
	// a taller picture.
	const vacuum = picture(
		"robot vacuum",
		150,
		60,
		() => oval(75, 38, 74, 22, "#6d7786") + oval(75, 30, 74, 22, "#d9dfe6") + disc(75, 26, 9, "#4fb66a"),
	);
	// The second look of the television. It has the same 230 by 180 as the one switched off, so
	// the set neither jumps nor grows when the roast comes on.
	const roast = combined(television({ width: 230, height: 180, on: true }), [icon("poultry-leg", 110), 0, 8]);
	// The hook goes in first, so that jacket and collar cover its lower end and only the tip
	// sticks out at the top.
	const down = picture(
		"down jacket",
		150,
		150,
		() =>
			line("M75 16V2", "#e4e9f2", 6) +
			shape("M30 18Q52 8 75 10Q98 8 120 18L148 96L120 104V146H30V104L2 96z", "#f0464d") +
			shape("M56 6H94L88 24H62z", "#c4282e") +
			line("M30 44H120M30 78H120M30 112H120M75 10V146", "#c4282e", 6),
	);
	// One size for the closed and the open wardrobe: `twoLooks` gets two pictures that differ only
	// in the doors. Changing it here keeps them in step.
	const wide = { width: 210, height: 360 };
	/** The cookery book is red, open or closed. */
	const recipes = picture("open cookery book", 130, 130, () =>
		repainted(markup(icon("open-book", 130)), { "#0074ba": "#ca0b4a", "#00a6ed": "#f92f60" }),
	);
	// Serves as the plain look and again as the ground of the look with the goose in it, so the
	// frame stays the same and only the reflection is new.
	const glass = mirror({ width: 120, height: 200, round: true });
	// The curtain is 40 wider and 40 higher than this window and hangs at nearly the same spot,
	// which is how it hides the two flying geese until it is drawn aside. A larger window needs a
	// larger curtain.
	const pane = windowFrame({ width: 210, height: 230 });

	// The numbers under `lines` are integer keys, which JavaScript lists in ascending order
	// however they are written, so their mixed order here means nothing. The broom is the one item
	// with its own `onto`, as it may go to the woman or to the goose. Its `lands` repeats its
	// starting place and size, so moving the broom means changing both.
	return {
		row: {
			configId: 4075,
			levelName: "大鹅进屋了",
			title: "大鹅闯进屋了！\n想办法请它出去",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [20, -70], width: 640 },
		...itemScene(Level4075, {
			place: livingRoom({ width: 1650, only: ["carpet"] }),
			// The order is from back to front: window before curtain, wardrobe before coat, chair
			// before the woman who stands on it. In her movements `acts("nz")` is spread first, so
			// the four idles written after it win over entries of the same name. Her outfit for
			// "pot" uses the very picture that the pot item shows, and so the thing that is
			// dragged is the thing she wears. The goose carries its hidden slippers with it,
			// placed relative to the bird and not to the room.
			things: (acts) => [
				motto("内有恶鹅", "red", -60),
				thing("way out", door({ width: 190, height: 360, open: true })).at(-700, 50),
				thing("pane", combined(pane, [goose(88), -40, -47], [goose(76), 42, -53])).at(-410, 280),
				thing("curtain", curtain({ width: 250, height: 270, color: "#7fb6e8", lit: true })).at(-410, 285),
				moving("clock", wallClock({ size: 130 }), { idle2: shake }).at(-160, 255),
				improves("mirror", glass, combined(glass, [goose(90), 0, 0])).at(-527, -48),
				thing("sofa", sofa({ width: 320, height: 170, cushion: "#ffcf4a" })).at(-640, -230),
				thing("table", table({ width: 300, height: 120 })).at(-330, -80),
				improves(
					"radio",
					icon("radio", 110),
					combined(icon("radio", 110), [icon("musical-notes", 60), 10, 40]),
				).at(-400, -25),
				improves("book", icon("closed-book", 100), recipes).at(-260, -26),
				thing("stand", cupboard({ width: 250, height: 110 })).at(400, -85),
				improves("tv", television({ width: 230, height: 180 }), roast).at(400, -35),
				twoLooks("gui_zi", wardrobe(wide), wardrobe({ ...wide, open: true })).at(640, 40),
				moving("coat", down, { idle2: shake }).at(640, 0),
				thing("seat", chair({ width: 170, height: 300 })).at(176, -190),
				person(
					"nz",
					"woman-blonde-hair",
					{ clothes: "tunic", top: "sky", hair: "brown", shoes: "none" },
					{ ...acts("nz"), idle: shiver, idle2: sulk, idle3: phone, idle4: sweat },
					{ pot: { hat: lid } },
				)
					.at(176, -220)
					.scaled(0.8),
				thing("slippers", slippers).at(176, -345),
				thing("bao", icon("handbag", 140)).at(338, -330),
				thing("robot", vacuum).at(70, -420),
				animal(
					"goose",
					goose(350),
					{ mirrored: true, head: -0.2 },
					{
						idle: posing({ lean: 3 }, { shows: hissing }),
						scared: shock,
						pleased: dance,
						calm: breathe,
					},
				)
					.at(-164, -355)
					.scaled(1.22)
					.holding(thing("on its feet", slippers).at(-5, 26).hidden()),
				improves("umbrella", icon("closed-umbrella", 120), turned(icon("umbrella", 200), -62, 200, 174)).at(
					500,
					-340,
				),
				thing("vase", icon("potted-plant", 120)).at(610, -330),
				thing("", icon("basket", 150)).at(214, -462),
				thing("corn", icon("ear-of-corn", 110)).at(214, -418),
			],
			onto: ["nz"],
			speaker: "goose",
			items: {
				pot: {
					look: lid,
					at: [-200, -446],
					hint: "地上的锅给椅子上的她，当头盔",
					says: [["nz", "戴上锅，胆子大了一半。"]],
				},
				phone: {
					look: "mobile-phone",
					at: [338, -280],
					hint: "地上的手提包往上拨，手机给椅子上的她",
					says: [
						["nz", "妈！家里进来一只大鹅！"],
						["nz", "……我妈问：一只够几个人吃？"],
					],
				},
				tv: { by: "tap", hint: "点一下右边的电视机", says: "嘎！（谁让播的？！）" },
				radio: { by: "tap", hint: "点一下桌上的收音机", says: "嘎～（叫我天鹅。）" },
				robot: { by: "tap", hint: "点一下地上圆圆的扫地机器人", says: "嘎？（地板咬我脚！）" },
				mirror: { by: "tap", hint: "点一下左边的圆镜子，让鹅照照", says: "嘎！（对面那只，比我还凶！）" },
				umbrella: { by: "tap", hint: "点一下右边地上的雨伞，撑开", says: "嘎？！（她突然长大了！）" },
				book: { by: "tap", hint: "点一下桌上的红皮书", says: "嘎？！（铁锅炖……鹅？！）" },
				broom: {
					look: icon("broom", 130),
					at: [330, -130],
					// It is meant for the goose.
					onto: ["nz", "goose"],
					lands: { at: [330, -130], size: 130 },
					plays: work({ thing: icon("broom", 130) }),
					hint: "扫帚给椅子上的她，赶鹅",
					says: [
						["nz", "看扫帚！……哎呀，我的花！"],
						["goose", "嘎。（花是你自己打的。）"],
					],
				},
				coat: {
					by: "tap",
					hint: "右边的衣柜门往左拨，再点红色羽绒服",
					says: "嘎——！！（这里面装的是谁？！）",
				},
				curtain: { by: "tap", hint: "点一下左边的蓝窗帘，拉开", says: "嘎！（等等我！你们先飞！）" },
				clock: { by: "tap", hint: "点一下墙上的钟", says: "嘎？（饭点？！我还是走吧。）" },
				corn: { by: "tap", says: "嘎～（好吃。不走了！）" },
				vase: { by: "tap", says: "嘎。（这花，有点塞牙。）" },
				sofa: { by: "tap", says: "嘎～（沙发不错，归我了。）" },
				slippers: { by: "tap", anyhow: true },
				bao: { by: "up" },
				gui_zi: { by: "left" },
			},
			voices: { nz: "woman", goose: "animal" },
			lines: {
				35: ["nz", "别扔我的拖鞋！就剩这一双了！"],
				1: ["nz", "救命！鹅！它比我还凶！"],
				5: ["goose", "嘎？！"],
				28: ["nz", "走了！终于能下来了……"],
				29: ["nz", "咦？我的拖鞋呢？"],
				32: ["goose", "嘎。（合脚。）"],
				33: ["nz", "有什么能护住我的头？"],
				34: ["nz", "我想问问我妈……电话在包里！"],
				30: ["nz", "等等！它专啄脑袋！先护住我的头！"],
				31: ["nz", "等等！先让我给我妈打个电话！"],
			},
		}),
	};
});
