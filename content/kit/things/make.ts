/** What all larger props can be told: their size, and their main colour. */
export interface Make {
	width?: number;
	height?: number;
	color?: string;
}

/** What furniture is made of, unless it is told otherwise. */
export const WOOD = "#c98752";
